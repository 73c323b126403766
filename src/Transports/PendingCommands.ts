import { BackgroundTimer } from '../Utils/BackgroundTimer';
import { logDebug } from '../Utils/log';

interface Waiting<Command, Reply> {
  command: Command;
  complete: (reply: Reply) => void;
  expire: () => void;
  timer: ReturnType<typeof BackgroundTimer.setTimeout>;
}

/**
 * The commands that await their reply, oldest first. A protocol tells a reply's command by its ids
 * alone, so that of two equal commands the older one gets the first reply.
 *
 * A command's `toString` is quoted in the log and when it times out: it must not spell out secrets.
 */
export class PendingCommands<Command extends object, Reply> {
  private waiting: Waiting<Command, Reply>[] = [];

  /** Call it in the same step as the send: a reply handled in between would find nobody waiting. */
  wait(command: Command, timeoutMs: number): Promise<Reply> {
    return new Promise((resolve, reject) => {
      const expire = () => {
        reject(new Error(`timeout: ${command}`));
        this.waiting = this.waiting.filter((entry) => entry.timer !== timer);
      };
      // Script timers stand still while an Android app is in the background, and a time-out that
      // never fires leaves its caller waiting for good.
      const timer = BackgroundTimer.setTimeout(expire, timeoutMs);
      this.waiting.push({ command, complete: resolve, expire, timer });
      const commands = this.waiting.map((entry) => entry.command);
      logDebug(`commandTasks: ${commands.length} ${commands}`);
    });
  }

  /** Hands the reply to the oldest command that it answers; false when none waits for it any more. */
  complete(reply: Reply, answers: (command: Command) => boolean): boolean {
    const index = this.waiting.findIndex(({ command }) => answers(command));
    const [entry] = index < 0 ? [] : this.waiting.splice(index, 1);
    if (!entry) return false;
    BackgroundTimer.clearTimeout(entry.timer);
    entry.complete(reply);
    return true;
  }

  /** On a new link: what was sent over a dead one would take the replies to later commands. */
  expireAll(): void {
    for (const { expire, timer } of this.waiting) {
      BackgroundTimer.clearTimeout(timer);
      expire();
    }
  }

  /** When the link is given up: nobody waits on, each command gets the reply made for it. */
  completeAll(replyTo: (command: Command) => Reply): void {
    const entries = this.waiting;
    this.waiting = [];
    for (const { command, complete, timer } of entries) {
      BackgroundTimer.clearTimeout(timer);
      complete(replyTo(command));
    }
  }
}
