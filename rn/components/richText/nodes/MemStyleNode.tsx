import { use } from 'react'
import { StyleSheet, Text } from 'react-native'
import { MemberIcon } from '@/components/member/MemberIcon'
import { get_mem_id } from '@/components/member/memberMarker'
import { pressNode } from '@/components/richText/nodes/pressNode'
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { RichTextContext } from '@/components/richText/RichTextProps'

const badge = { width: 12, height: 12 }

/** Puts a picture's middle on that of Chinese letters, which reach below the line. */
const besideLetters = (height: number, fontSize: number) => ({
  transform: [{ translateY: (height - 0.76 * fontSize) / 2 }],
})

/** The badge of a member, after the name. */
export function MemStyleNode({ v = '', node, richTextProps, children }: RunProps) {
  const { fontSize = 14 } = use(RichTextContext)
  const { memImageStyle, onPressNode } = richTextProps
  const look = { ...badge, ...StyleSheet.flatten(memImageStyle) }
  // This kind's mark reads back as no kind.
  const kind = v === '会员8' ? 8 : get_mem_id(v)
  return (
    <Text onPress={onPressNode && (event => pressNode(event, richTextProps, { node }))}>
      {children}{' '}
      <MemberIcon
        inline
        mem_id={kind}
        resizeMode="contain"
        style={[besideLetters(Number(look.height), fontSize), look]}
      />
    </Text>
  )
}
