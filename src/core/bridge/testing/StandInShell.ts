import type { NativeClass, NativeShell } from '../NativeShell';

interface Call {
  class: string;
  method: string;
  params: string;
}

/** A native shell for tests: it notes every call and answers as it is told. */
export class StandInShell implements NativeShell, NativeClass {
  readonly os: 'ios' | 'android';
  onBackKey?: () => void;
  readonly calls: Call[] = [];
  /** Answers by method: a record, or a raw text to simulate a faulty shell. */
  answers: Record<string, object | string> = {};
  /** Keeps asynchronous answers back until `release`. */
  silent = false;

  private className = '';
  private waiting: (() => void)[] = [];

  constructor(os: 'ios' | 'android' = 'android') {
    this.os = os;
  }

  create(className: string): NativeClass {
    this.className = className;
    return this;
  }

  call(method: string, params: string): string {
    this.calls.push({ class: this.className, method, params });
    const answer = this.answers[method.replace(':', '')] ?? {};
    return typeof answer === 'string' ? answer : JSON.stringify(answer);
  }

  ask(answer: (text: string) => void, method: string, params: string): void {
    const text = this.call(method, params);
    if (this.silent) this.waiting.push(() => answer(text));
    else answer(text);
  }

  release(): void {
    for (const tell of this.waiting.splice(0)) tell();
  }
}
