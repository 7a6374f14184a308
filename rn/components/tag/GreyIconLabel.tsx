/*
 * Draws a remark of up to three lines on grey, led by an info icon, and nothing without a label.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * One value for icon and text, since the icon takes its colour as a prop. It stays the same in
 * both themes; only the ground changes.
 */
const onGrey = 'rgba(252,252,252,1)'

/**
 * The icon's top margin of 3 centres it on the first line of text: (17 - 11) / 2 = 3.
 */
const { Frame, Icon, Label } = makeParts((_tokens, isDark) => ({
  Frame: view({
    flexDirection: 'row',
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: isDark ? '#4A4D58' : 'rgba(201, 206, 217, 1)',
  }),
  Icon: view({ marginTop: 3 }),
  Label: text({
    flexShrink: 1,
    marginLeft: 4,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 12,
    lineHeight: 17,
    color: onGrey,
  }),
}))

interface Props {
  label?: string
  style?: StyleProp<ViewStyle>
}

export const GreyIconLabel = ({ label, style }: Props) =>
  label ? (
    <Frame style={style}>
      <Icon>
        <IconPicture kind="info" size={11} color={onGrey} />
      </Icon>
      <Label numberOfLines={3}>{label}</Label>
    </Frame>
  ) : null
