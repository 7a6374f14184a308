/*
 * Renders the member's own title inside an exposure wrapper, or nothing if there is none. The
 * caller's line limit decides how a long title is folded: with a limit the text component folds by
 * lines, without one the title is cut to a short form and opened by a toggle in the same text. The
 * open state lives in this component only in the second case.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { FoldableText } from '@/components/text/FoldableText'
import { useTheme } from '@/components/theme/useTheme'
import { pingCustomTitle as Exposure } from '@/page/network/CustomTitleExposure'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { shortTitle } from '@/page/profile/header/shortTitle'

const { Container, Title, Toggle } = makeParts(tokens => ({
  Container: view({ marginTop: 8, marginBottom: -4 }),
  Title: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Toggle: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }, { pressed: { opacity: 0.45 } }),
}))

/** What a member calls himself. A long title is folded, after so many lines where the page wants that. */
export function CustomTitleViewV3({ maxLines }: { maxLines?: number }) {
  const { data } = useFetchBasic()
  // The defaults cover the time before the answer: the title is then empty and nothing is
  // rendered. The ktid serves as uid only when id is null or undefined.
  const { custom_title = '', id, ktid } = data?.uinfo ?? {}
  // A title of nothing but spaces counts as none. The title itself is passed on untrimmed.
  if (!custom_title.trim()) return null

  // A limit of 0 or below counts as no limit, so such a title is folded by length.
  const isByLines = typeof maxLines === 'number' && maxLines > 0
  return (
    <Exposure
      customTitle={custom_title}
      uid={id ?? ktid}
      fr="contact_detail"
      inScrollContainer={false}
      extraParams={{
        is_me: Boolean(data?.isMe),
        has_value: true,
        ct_page: 'ContactDetail',
        ct_component: 'CustomTitleViewV3',
      }}
    >
      <Container>
        {isByLines ? <ByLines title={custom_title} maxLines={maxLines} /> : <ByLength title={custom_title} />}
      </Container>
    </Exposure>
  )
}

function ByLength({ title }: { title: string }) {
  const [isOpen, setOpen] = useState(false)
  // The toggle is text nested in text and takes its pressed look from a prop, so the press is
  // tracked here to dim it to 0.45.
  const [isPressed, setPressed] = useState(false)
  // Without a short form the whole title is shown and the toggle stays out, as there is nothing to
  // unfold.
  const short = shortTitle(title)
  return (
    <Title>
      {isOpen ? title : (short ?? title)}
      {short ? (
        <Toggle
          accessibilityRole="button"
          suppressHighlighting
          pressed={isPressed}
          onPressIn={() => setPressed(true)}
          onPressOut={() => setPressed(false)}
          onPress={() => setOpen(!isOpen)}
        >
          {`  ${isOpen ? '收起' : '展开'}`}
        </Toggle>
      ) : null}
    </Title>
  )
}

function ByLines({ title, maxLines }: { title: string; maxLines: number }) {
  const { tokens } = useTheme()
  const color = tokens['common-secondary']
  return (
    <FoldableText
      numberOfLines={maxLines}
      style={{ fontSize: 14, lineHeight: 20 }}
      foldTokenText="...展开"
      foldTokenColor={color}
      collapseTokenText="收起"
      collapseTokenColor={color}
    >
      {title}
    </FoldableText>
  )
}
