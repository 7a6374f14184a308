/*
 * Shows the fixed rules of traffic packs in a `ParagraphModal`. Whether it is visible is up to the
 * caller, which gets `onClose` when the modal is to go.
 */
import { StyleSheet } from 'react-native'
import { ParagraphModal } from '@/components/overlay/ParagraphModal'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  visible?: boolean
  onClose: () => void
}

/**
 * Questions and answers take turns, so a new question needs its answer right after it. Answers of
 * several lines are joined with line breaks to stay one entry; level 3, for example, gives the
 * line with 3 packs a week.
 */
const paragraphs = [
  '1、什么是内容流量包？',
  '使用内容流量包的内容可以在自然流量基础上获得更多的流量曝光。',
  '2、什么内容可以用内容流量包？为什么有些内容不能用？',
  [
    '这些内容可以使用流量包：发布时间24小时以内，且是栖栖社区鼓励的真实职场内容',
    '下列内容不可使用流量包：',
    '1）抄袭/搬运',
    '2）偏离职场语境的鸡汤/段子',
    '3）吸引眼球的猎奇信息/标题党',
    '4）低俗色情擦边段子/图片/视频',
    '5）违反主流价值观的争议性言论',
    '6）涉及严重粗口/侮辱性用语/人身攻击/歧视等不文明行为，等等',
  ].join('\n'),
  '3、如何获得内容流量包？',
  [1, 2, 3, 4].map(level => `Lv${level}级作者每周可获得${level}个流量包`).join('\n'),
  '4、没有使用的内容流量包为何会失效？',
  '所有内容流量包权益在发放到用户账户后的30个自然日后失效，请尽快使用。',
]

const { words, title } = StyleSheet.create({
  words: { fontSize: 15, lineHeight: 21 },
  title: { marginVertical: 8 },
})

/** The rules of traffic packs. */
export function SpreadPackFaqModal({ visible, onClose }: Props) {
  const { tokens } = useTheme()
  // Shared by title and content; the title puts its own colour last, which overrides this one.
  const grey = [words, { color: tokens['common-secondary'] }]
  return (
    <ParagraphModal
      visible={visible}
      onPressClose={onClose}
      title="内容流量包"
      content={paragraphs}
      bottomBtnLabel="我知道了"
      showRightCloseIcon={false}
      titleStyle={[grey, title, { color: tokens['common-primary'] }]}
      contentStyle={grey}
    />
  )
}
