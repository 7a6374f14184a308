/*
 * Shows the comment board in its main states, each behind a bar that opens it as a page would.
 * Commented holds the panel status and the names, and gives both the bar and the board the same
 * identity, so a name chosen in the board shows in the bar too. Each state has its own cacheKey,
 * which keeps a draft typed in one from turning up in another.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { SupplementChoice } from '@/components/choice/SupplementChoice'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import type { BoardProps, PanelStatus } from '@/page/content/comment/input/BoardProps'
import { BottomInput } from '@/page/content/comment/input/BottomInput'
import { ChatBtn } from '@/page/content/comment/input/ChatBtn'
import KeyboardPanel from '@/page/content/comment/input/KeyboardPanel'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/**
 * Only the first name is marked as default, so the board opens without asking for a choice. The
 * third is long on purpose for the layout: it shows what a row does with a name that hardly fits.
 */
const sampleNames: CommentUserName[] = [
  { username_type: 6, display_name: '林晚', avatar: people.elite.avatar, is_default: 1 },
  { username_type: 3, display_name: '澄海科技员工', avatar: people.vip.avatar },
  {
    username_type: 4,
    display_name: '前 北辰互联网信息技术服务（杭州）有限公司长三角分公司员工',
    avatar: people.nobody.avatar,
  },
  { username_type: 1, display_name: '爱加糖的拿铁', avatar: people.faceless.avatar },
]

/** A page with its bar, whose board opens at a tap. */
function Commented(props: Partial<BoardProps> & { cacheKey: string }) {
  // 'none' keeps the board closed until the bar is pressed; the bar's emoji button goes straight
  // to 'emoji' and skips 'text'.
  const [status, setStatus] = useState<PanelStatus>('none')
  const [names, setNames] = useState(sampleNames)
  const identity = { commentUserNames: names, onUserNameChange: setNames, trackArgs: { from: 'samples' } }
  // The given props are spread last on the panel, so a state can replace the defaults: the failing
  // one swaps the sendComment that echoes its input for one that rejects with a msg.
  return (
    <View style={{ flex: 1, justifyContent: 'flex-end' }}>
      <BottomInput
        placeholder={props.placeholder}
        {...identity}
        onInputPress={() => setStatus('text')}
        onEmojiPress={() => setStatus('emoji')}
      />
      <KeyboardPanel
        {...identity}
        visibleStatus={status}
        changePanelVisible={setStatus}
        sendComment={async input => input}
        onSendSuccess={(_result, { text }) => toast(`已发送：${text}`)}
        {...props}
      />
    </View>
  )
}

const samples: Samples = {
  name: 'KeyboardPanel',
  alsoCalled: ['BottomInput', 'EmojiPanel'],
  states: {
    评论: onStage(<Commented cacheKey="sample" placeholder="友善发言，彼此成就" />, 440),
    打分并展示选择: onStage(
      <Commented
        cacheKey="sample_score"
        placeholder="不想写评论？可以只评分哦"
        showScoreRating
        supplementNode={<SupplementChoice checked selectionText="每周到岗三天" onPress={() => {}} />}
      />,
      440,
    ),
    岗谈里回复: onStage(
      <Commented
        cacheKey="sample_reply"
        placeholder="回复 爱加糖的拿铁："
        topNode={<ChatBtn mpid={71} empid="e71" />}
      />,
      440,
    ),
    只有文字: onStage(
      <Commented
        cacheKey="sample_plain"
        placeholder="回复 阿依古丽帕夏·吐尔逊买买提·阿卜杜热合曼："
        funcConfig={{ pic: false, at: false, forward: false }}
      />,
      440,
    ),
    发送失败: onStage(
      <Commented
        cacheKey="sample_failing"
        placeholder="发不出去的评论"
        sendComment={() => Promise.reject({ msg: '评论太频繁了，休息一下吧' })}
      />,
      440,
    ),
  },
}
export default samples
