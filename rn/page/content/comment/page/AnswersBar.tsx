/*
 * Draws a bar with a centred title and one button at the left that closes the page. The icon prop
 * changes only the button's picture and label; a press calls the same close either way.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { useClosePage } from '@/components/bar/useClosePage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'

interface Props {
  title: string
  /** "back" where the page is left. Where the host shows it as a panel, that is closed. */
  icon?: string
}

const height = 55
const iconSize = 16

/**
 * The status bar's height is added to the bar and taken again as padding, which leaves 55 for the
 * title. Its side margins of 80 keep it clear of the button, whose icon and margins take 16 + 2 ×
 * 20 = 56.
 */
const { Bar, Title, Side } = makeParts(tokens => ({
  Bar: view({
    justifyContent: 'center',
    height: STATUS_BAR_HEIGHT + height,
    paddingTop: STATUS_BAR_HEIGHT,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({
    marginHorizontal: 80,
    fontSize: 16,
    fontWeight: 'bold',
    lineHeight: 22.5,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Side: view({ position: 'absolute', bottom: 0, left: 0 }),
}))

/** Above the answers to a comment. */
export function AnswersBar({ title, icon }: Props) {
  const close = useClosePage()
  const isBack = icon === 'back'
  return (
    <Bar>
      <Title accessibilityRole="header" numberOfLines={1}>
        {title}
      </Title>
      <Side>
        <ImageIcon
          source={isBack ? DefaultIcons.back : DefaultIcons.close}
          label={isBack ? '返回' : '关闭'}
          iconStyle={inButton}
          onPress={close}
        />
      </Side>
    </Bar>
  )
}

/**
 * The vertical margins are (55 - 16) / 2 = 19.5, so icon and margins fill the 55 below the status
 * bar and the icon stands level with the title.
 */
const inButton = {
  width: iconSize,
  height: iconSize,
  marginVertical: (height - iconSize) / 2,
  marginHorizontal: 20,
}
