/*
 * Draws a rounded chip: an optional picture, a one-line label, whatever the caller puts after it,
 * and a delete mark laid over the right end. The type picks the colours of ground, label and mark
 * together. The chip keeps no state of its own: a press on the mark calls onDelete, and taking the
 * chip away is up to the caller.
 */
import type { ReactNode, Ref } from 'react'
import type { StyleProp, TextStyle, View, ViewProps, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  children?: ReactNode
  /** Blue, unless it is another word: then grey on white. */
  type?: string
  /** The address of a picture before the label. */
  icon?: string
  /** Stands after the label. */
  tail?: ReactNode
  deletable?: boolean
  onDelete?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onLayout?: ViewProps['onLayout']
  /** The frame, to be measured. */
  forwardedRef?: Ref<View>
}

/**
 * deletable raises the right padding from 12 to 32, because DeleteArea is absolute and takes no
 * room itself: its width of 24 fits inside that padding and leaves 8 clear after the content.
 */
const { Container, Icon, Label, DeleteArea, DeleteIcon } = makeParts(tokens => ({
  Container: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: tokens['bg-card'],
    },
    { primary: { backgroundColor: tokens['common-blue-bg'] }, deletable: { paddingRight: 32 } },
  ),
  Icon: image({ width: vwv(30), height: vwv(30), marginRight: vwv(12) }),
  Label: text(
    {
      flexShrink: 1,
      height: 28,
      fontSize: 12,
      lineHeight: 28,
      textAlign: 'center',
      color: tokens['common-secondary'],
    },
    { primary: { color: tokens['common-blue'] } },
  ),
  DeleteArea: touchable({ position: 'absolute', top: 0, right: 0, bottom: 0, zIndex: 1, width: 24 }),
  DeleteIcon: view({ position: 'absolute', top: 10, left: 0, zIndex: 1 }),
}))

/**
 * The left side is left out, so that a tap on the end of the label does not count as one on the
 * mark.
 */
const beyondChip = { top: 6, right: 8, bottom: 6 }

/** A label that can be taken away. Its body leaves the taps to what lies around it. */
export function TagChip({
  children,
  type = 'primary',
  icon,
  tail,
  deletable = true,
  onDelete,
  style,
  textStyle,
  onLayout,
  forwardedRef,
}: Props) {
  const { tokens } = useTheme()
  // This return has to stay below the hook, since React needs the same hooks on every render. An
  // empty string or the number 0 counts as no label too.
  if (!children) return null

  const primary = type === 'primary'
  return (
    <Container ref={forwardedRef} primary={primary} deletable={deletable} onLayout={onLayout} style={style}>
      {icon ? <Icon source={{ uri: icon }} /> : null}
      <Label primary={primary} numberOfLines={1} style={textStyle}>
        {children}
      </Label>
      {tail}
      {deletable ? (
        <DeleteArea accessibilityLabel="删除" hitSlop={beyondChip} onPress={onDelete}>
          <DeleteIcon>
            <IconPicture kind="close" size={8} color={tokens[primary ? 'common-blue' : 'common-tertiary']} />
          </DeleteIcon>
        </DeleteArea>
      ) : null}
    </Container>
  )
}
