/** The part of a native app that answers the game. Parameters and answers are JSON texts. */
export interface NativeClass {
  call(method: string, params: string): string;
  ask(answer: (text: string) => void, method: string, params: string): void;
}

/** What a native app puts into the page under the name "nativeShell". */
export interface NativeShell {
  readonly os: 'ios' | 'android';
  create(className: string): NativeClass;
  /** Called by the app when the player presses the back key. */
  onBackKey?: () => void;
}
