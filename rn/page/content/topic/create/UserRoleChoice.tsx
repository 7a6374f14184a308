/*
 * Draws the names under which a topic can be made as a group of radio buttons. The component keeps
 * no choice of its own: a tap hands the option's `username_type` to `onChoose`, and the mark moves
 * once the parent passes that value back as `chosen`. With `chosen` undefined, no option is
 * marked.
 */
import { Dimensions } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { useTheme } from '@/components/theme/useTheme'
import type { UserRole } from '@/page/content/topic/create/useAllUserRole'

interface Props {
  roles: readonly UserRole[]
  chosen?: number
  onChoose: (username_type: number) => void
}

const content = Dimensions.get('window').width - 32
const gap = content / 13

/**
 * Four options fit in a row. At a window width of 422, `content` is 390, `gap` is 30 and an option
 * is (390 - 90) / 4 - 1 = 74 wide, so a row takes 386. The point taken off each leaves room for
 * rounding, which could otherwise push the fourth to the next line.
 */
const { Grid, Option, Label } = makeParts(tokens => ({
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', gap }),
  Option: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    width: (content - 3 * gap) / 4 - 1,
    minHeight: 28,
  }),
  Label: text({ flexShrink: 1, marginLeft: 4, fontSize: 10, color: tokens['common-secondary'] }),
}))

const realName = 6

/** Under which name the topic is made. */
export function UserRoleChoice({ roles, chosen, onChoose }: Props) {
  const { tokens, isDark } = useTheme()
  const off = isDark ? tokens['common-secondary'] : color.gray_700
  const on = isDark ? tokens['common-blue'] : color.blue_500
  return (
    <Grid accessibilityRole="radiogroup">
      {roles.map(({ username_type, name }) => {
        const isChosen = username_type === chosen
        const tint = isChosen ? on : off
        return (
          <Option
            key={username_type}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(username_type)}
          >
            <IconPicture kind={username_type === realName ? 'at' : 'face'} size={16} color={tint} />
            <Label style={{ color: tint }}>{name}</Label>
          </Option>
        )
      })}
    </Grid>
  )
}
