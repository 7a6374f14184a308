/*
 * Puts the row of entrances and the publish button on a stage as samples. Both stand inside the
 * same Main part.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { FriendFeedPubEntrance } from '@/page/content/publish/entrance/FriendFeedPubEntrance'
import { publishButtonParts } from '@/page/content/publish/entrance/publishButtonParts'

const { Main, PublishBtn, PublishBtnText } = publishButtonParts

const entrance = (
  <Main>
    <FriendFeedPubEntrance item={{ title: '发动态', text: '最近在忙什么？', tags: [{ id: 1, name: '工作日常' }] }} />
  </Main>
)
const button = (
  <Main style={{ alignItems: 'center', justifyContent: 'center' }}>
    <PublishBtn>
      <PublishBtnText>发布</PublishBtnText>
    </PublishBtn>
  </Main>
)

/**
 * PubEntranceV1 is listed as another name because FriendFeedPubEntrance renders it, so one sample
 * shows both.
 */
export default [
  { name: 'FriendFeedPubEntrance', alsoCalled: ['PubEntranceV1'], states: { 入口: onStage(entrance, 76) } },
  { name: 'publishButtonParts', states: { 按钮: onStage(button, 60) } },
] satisfies Samples[]
