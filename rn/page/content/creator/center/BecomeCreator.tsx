/*
 * Invites a member to become a creator, with the badge of the first level, a few words and a
 * button. A press sends `openContentCreator`, passes the answer through `answered` and then calls
 * the caller's `onDone`. The sending state from `useSending` shows on the button.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { answered } from '@/core/request/answered'
import { openContentCreator } from '@/page/content/creator/api/creatorStatusApi'
import { CREATOR_LEVELS } from '@/page/content/creator/level/creatorLevels'

const { Whole, Level, Title, Words } = makeParts(tokens => ({
  Whole: view({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, paddingBottom: 120 }),
  Level: netImage({ width: 174, height: 35, marginBottom: 24 }),
  Title: text({ fontSize: 20, fontWeight: 'bold', lineHeight: 28, color: tokens['common-primary'] }),
  Words: text({
    marginTop: 8,
    marginBottom: 32,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** For a member who is no creator yet. */
export function BecomeCreator({ onDone }: { onDone: () => unknown }) {
  // The order matters: a request that rejects ends the function here, so `onDone` isn't called for
  // it. `onDone` is awaited too, which makes its work, such as loading the page anew, part of the
  // sending.
  const { isSending, send } = useSending(async () => {
    answered(await openContentCreator())
    await onDone()
  })
  return (
    <Whole>
      <Level source={{ uri: CREATOR_LEVELS[0]?.titleIcon }} />
      <Title>写下你的职场，让更多人看到</Title>
      <Words>开通后可以查看内容数据，升级点亮权益，用流量包增加曝光。</Words>
      <Button type="button_xl_block_blue_round" sending={isSending} onClick={send}>
        开通创作者中心
      </Button>
    </Whole>
  )
}
