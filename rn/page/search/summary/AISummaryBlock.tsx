/*
 * Shows the first words of a summary, folded to a few lines, with a sign before them and the links
 * of all its pieces below. The words come from the first text piece that is not blank, and without
 * one nothing is shown, not even links. A tap on the folded text either goes to the caller or
 * unfolds it here.
 */
import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { AISummary } from '@/page/search/request/searchRecords'
import { getAISummaryPreviewText, getAISummaryTargets } from '@/page/search/summary/aiSummary'
import { FoldSummaryText } from '@/page/search/summary/FoldSummaryText'
import spark from '@/resource/search/sparkBlue.png'

interface AISummaryBlockProps {
  summary?: AISummary
  collapsedLines?: number
  /** The folded text was tapped. Without it that unfolds. */
  onCollapsedPress?: () => void
}

const { Block, Words, Sign, SignText, Whole, Link, LinkText } = makeParts(tokens => ({
  Block: view({ gap: 6, backgroundColor: tokens['bg-card'] }),
  Words: touchable({}),
  // It lies over the blanks with which the text begins.
  Sign: view({ position: 'absolute', top: 0, left: 0, flexDirection: 'row', alignItems: 'center', gap: 3, height: 22 }),
  SignText: text({ fontSize: 12, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Whole: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  Link: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2, maxWidth: '100%' }),
  LinkText: text({ flexShrink: 1, fontSize: 13, lineHeight: 20, color: tokens['common-link'] }),
}))

/** What a machine has made of the posts about a company, and where it leads. It stands on a card. */
export function AISummaryBlock({ summary = [], collapsedLines = 3, onCollapsedPress }: AISummaryBlockProps) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // Turns true only where the caller gives no press of its own. Nothing sets it back, and the open
  // text takes no more presses.
  const [isOpen, setOpen] = useState(false)
  const preview = getAISummaryPreviewText(summary)
  // Stands below the hooks, so that they run in the same order whether or not there are words.
  if (!preview) return null

  // The blanks keep the first line free for the sign, which is laid over the text and takes no
  // room itself. Their number depends on the platform and on the width of the sign, so a larger
  // icon or label needs more of them. The preview is trimmed, so no other blanks come before it.
  const words = ' '.repeat(isIOS() ? 20 : 22) + preview
  return (
    <Block>
      <Words disabled={isOpen} onPress={onCollapsedPress ?? (() => setOpen(true))}>
        {isOpen ? (
          <Whole>{words}</Whole>
        ) : (
          <FoldSummaryText key={preview} text={words} numberOfLines={collapsedLines} />
        )}
        <Sign pointerEvents="none">
          <Image source={spark} style={styles.spark} />
          <SignText>AI总结</SignText>
        </Sign>
      </Words>
      {summary.flatMap(getAISummaryTargets).map(({ text, schema }) => (
        <Link key={`${text}${schema}`} hitSlop={4} onPress={() => openSchemaThrottle(page, schema)}>
          <LinkText numberOfLines={1}>{text}</LinkText>
          <IconPicture kind="right" size={10} color={tokens['common-link']} />
        </Link>
      ))}
    </Block>
  )
}

/**
 * Declared after the component, which is fine as it is read only when that renders.
 */
const styles = StyleSheet.create({ spark: { width: 14, height: 14 } })
