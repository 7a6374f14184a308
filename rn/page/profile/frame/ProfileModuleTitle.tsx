/*
 * Draws a module's title line: the text, then an optional icon and subtitle, then an arrow. The
 * whole line is one touch target, so the parts at its end have no press handlers of their own.
 */
import { use } from 'react'
import { Image, type ImageSourcePropType } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  text: string
  noArrow?: boolean
  /** At the end of the line, such as "添加". */
  blackSubIcon?: ImageSourcePropType
  /**
   * Either this or the icon is enough for the end group to appear.
   */
  blackSubTitle?: string
  /**
   * Without it the line is disabled, yet the arrow stays unless `noArrow` is set.
   */
  onPress?: () => void
}

/**
 * `flex: 1` gives the title the room that the others leave, which pushes them to the right edge
 * and cuts a long title after one line.
 */
const { Line, Title, End, SubTitle } = makeParts(tokens => ({
  Line: touchable({ flexDirection: 'row', alignItems: 'center', minHeight: 24, gap: 8 }),
  Title: text({ flex: 1, fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: tokens['common-primary'] }),
  End: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  SubTitle: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** The first line of a module, which leads to all that it has. */
export function ProfileModuleTitle({ text, noArrow, blackSubIcon, blackSubTitle, onPress }: Props) {
  const { tokens } = use(ThemeContext)
  return (
    <Line disabled={!onPress} pressThrottle={500} onPress={onPress} activeOpacity={0.6}>
      <Title numberOfLines={1}>{text}</Title>
      {blackSubIcon || blackSubTitle ? (
        <End>
          {blackSubIcon ? (
            <Image source={blackSubIcon} tintColor={tokens['common-primary']} style={square(14)} />
          ) : null}
          {blackSubTitle ? <SubTitle>{blackSubTitle}</SubTitle> : null}
        </End>
      ) : null}
      {noArrow ? null : <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />}
    </Line>
  )
}
