/*
 * Draws a checkbox row: a round box, a fixed label, and a grey tag that keeps the selection to one
 * line. Without a selection, or with an empty one, nothing is drawn, whatever `checked` says. The
 * tick and the blue of the box both follow `checked`, which belongs to the caller; a press only
 * calls `onPress`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { GreyTag } from '@/components/tag/GreyTag'

interface Props {
  checked: boolean
  /** The member's own choice in the post. */
  selectionText?: string
  onPress: () => void
}

/**
 * The box is round because its radius of 8 is half its side; `checked` changes its colours and not
 * its size.
 */
const { Row, Box, Label } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', marginHorizontal: 16, marginBottom: 12 }),
  Box: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 16,
      height: 16,
      marginRight: 6,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: tokens['common-disabled'],
      backgroundColor: tokens['bg-card'],
    },
    { checked: { borderColor: tokens['common-blue'], backgroundColor: tokens['common-blue'] } },
  ),
  Label: text({ width: 60, fontSize: 12, color: tokens['common-secondary'] }),
}))

/** Above the comment input: whether the comment shows what the member chose in the post. */
export const SupplementChoice = ({ checked, selectionText, onPress }: Props) =>
  selectionText ? (
    <Row accessibilityRole="checkbox" aria-checked={checked} activeOpacity={1} hitSlop={10} onPress={onPress}>
      <Box checked={checked}>{checked ? <IconPicture kind="tick" size={12} color="white" /> : null}</Box>
      <Label>展示选择：</Label>
      <GreyTag numberOfLines={1}>{selectionText}</GreyTag>
    </Row>
  ) : null
