/** Why the server cannot start. The message tells the user what to do, and is shown without a stack trace. */
export class StartError extends Error {}
