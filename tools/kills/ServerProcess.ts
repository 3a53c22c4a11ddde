import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

const PROGRAM = fileURLToPath(new URL('serve.ts', import.meta.url));

/** The services in a process of their own. It loads at once and starts them later. */
export class ServerProcess {
  private readonly child: ChildProcess = fork(PROGRAM, { execArgv: ['--import', 'tsx'] });

  /** Gives the port. */
  async start(folder: string, startAt: number): Promise<number> {
    this.child.send({ folder, startAt });
    const [port] = (await once(this.child, 'message')) as [number];
    return port;
  }

  /** As a crash would, in the middle of anything. */
  async kill(): Promise<void> {
    const end = once(this.child, 'exit');
    this.child.kill('SIGKILL');
    await end;
  }
}
