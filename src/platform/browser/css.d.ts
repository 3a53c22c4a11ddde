/**
 * Lets TypeScript accept imports of style sheets, without describing their contents.
 */
declare module '*.css';
