import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { PreCheckReply } from '@/page/recruit/publish/data/publishApi'

/** What the server says of the recruiter before anything is published. */
export function setPreCheck(store: PublishStore, { result }: Partial<PreCheckReply>) {
  if (result === 'ok') store.update({ preChecked: true })
}
