import type { Message } from '../../components/chat/ChatItems';
import { hearOf } from '../../faults';
import { inTime, serverPatience } from '../../inTime';
import { showAlert } from '../../platform/alert';
import { pageStays } from '../../platform/pageStays';
import { deeds } from '../../store/deeds';
import { saying } from '../../store/sayings';
import { onLogout } from '../../store/session';
import { Watched } from '../../Watched';

export interface Post extends Message {
  conversation: string;
  /** It could not be sent: its writer has the text back. */
  isBack?: boolean;
  /** Whoever it was written for may have it. */
  mayHaveArrived?: boolean;
}

/** By then, its conversation lists what was sent. */
const listedAfter = 20_000;

/** The messages that were sent from this phone, by conversation. They outlast the screen on which they were written. */
class Outbox extends Watched {
  posts: readonly Post[] = [];
  private readonly ends = new Map<string, Promise<unknown>>();

  /** One after the other: the first message may have to open the conversation that the next one joins. */
  send({ isBack: _, ...post }: Post, write: () => Promise<boolean | void>) {
    this.change([...this.posts.filter(({ id }) => id !== post.id), post]);
    const end = deeds.begin({ message: unclear, text: post.text });
    const last = this.ends.get(post.conversation) ?? Promise.resolve();
    let hasBegun = false;
    let isRefused = false;
    const begin = async () => {
      // Its writer has signed out while it waited: the next member must not send it.
      if (!this.posts.includes(post)) return false;
      hasBegun = true;
      isRefused = (await write()) === false;
      return !isRefused;
    };
    const outcome = last
      .then(() => inTime(begin(), serverPatience))
      .then((isSent) => isSent ?? this.tellFailure(post))
      .catch((caught) => {
        if (caught instanceof Error) hearOf(caught);
        return this.tellFailure(post);
      });
    this.ends.set(post.conversation, outcome);
    outcome.then((isSent) => {
      // Who is still there has the text back.
      if (isSent || this.posts.includes(post)) end({ is: 'off' }, true);
      else end(hasBegun ? { is: 'left' } : { is: 'refused', message: unsent }, false);
      if (isSent) setTimeout(() => this.change(this.posts.filter((each) => each !== post)), listedAfter);
      else {
        const back = { ...post, isBack: true, mayHaveArrived: post.mayHaveArrived || !isRefused };
        this.change(this.posts.map((each) => (each === post ? back : each)));
      }
    });
  }

  /** Forgets what came back, once its writer makes another text of it. */
  drop(conversation: string) {
    const isLeft = (post: Post) => post.conversation !== conversation || !post.isBack;
    if (!this.posts.every(isLeft)) this.change(this.posts.filter(isLeft));
  }

  /** What came back unread belongs to somebody else: the writer has corrected whom it is for. */
  readdress(from: string, to: string) {
    this.change(
      this.posts.map((post) =>
        post.isBack && !post.mayHaveArrived && post.conversation === from
          ? { ...post, conversation: to }
          : post,
      ),
    );
  }

  empty = () => this.change([]);

  private async tellFailure(post: Post) {
    await pageStays();
    // Its writer may have signed out meanwhile.
    if (this.posts.includes(post)) {
      showAlert(
        'Error',
        'We could not confirm that your message was sent. If it is back in its field, please send it again.',
      );
    }
    return false;
  }

  private change(posts: readonly Post[]) {
    this.posts = posts;
    this.changed();
  }
}

const unclear = saying({
  message: 'We could not confirm that your message was sent. Please look whether it has arrived.',
});
const unsent = saying({ message: 'Your session had ended before your message was sent.' });

export const outbox = new Outbox();
onLogout(outbox.empty);
