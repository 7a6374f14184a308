import { reaction, when } from 'mobx'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'

/** Comments on what members score: some carry a score. */
export class ScoringObjectCommentStore extends GossipDetailCommentStore {
  /** Whoever comments may give a score, and whoever deletes a comment may take one back. Answers how to stop. */
  hearScores(onChange: () => void) {
    let stop = when(
      () => this.commentLoaderStatus === 'success',
      () => {
        stop = reaction(() => this.total, onChange)
      },
    )
    return () => stop()
  }
}
