/*
 * Lays out the question that the intent pages share: a close button, title and subtitle, rows to
 * tick, and one or two buttons at the foot. It holds no choice itself. The rows are drawn from the
 * options it is given, and a tap reports only the index, so the caller must change its options for
 * the tick to appear. Taps on the buttons and on closing pass through guards against double taps
 * before they reach the caller.
 */
import type { ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, scrollView, text, touchable, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useBackButton } from '@/core/navigation/useBackButton'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { IntentOption } from '@/page/growth/intent/intentOptions'
import checked from '@/resource/kit/choice/checked.png'

/**
 * A button at the foot. Fading changes its look alone: onPress is still called, so a caller that
 * needs a choice has to check for one.
 */
interface Action {
  text: string
  onPress: () => void
  /** A small mark over the button. */
  tag?: string
  /** There is nothing to do yet. */
  isFaded?: boolean
}

interface Props {
  title: string
  subtitle: string
  /** Behind the title. */
  picture?: ImageSourcePropType
  options: readonly IntentOption[]
  /**
   * Gets the place of the row in options as they were passed, so the caller has to keep its own
   * state in the same order.
   */
  onToggle: (index: number) => void
  /**
   * Called for the cross in the title bar and for the device's back button alike.
   */
  onClose: () => void
  main: Action
  /**
   * Without it the main button stands alone.
   */
  second?: Action
  /** Lies over the question. */
  children?: ReactNode
}

/**
 * Several sizes here keep the layout still. Picture is taken out of the flow, so it needs no room,
 * and belowPicture moves the title from 12 down to 72 instead. Row has a transparent border from
 * the start, so choosing it changes a colour and not its size. Empty measures 20 by 20 like Check,
 * so swapping them shifts no words.
 */
const { All, Picture, Rows, Title, Subtitle, Row, Icon, Words, Option, Desc, Check, Empty } = makeParts(
  (tokens, isDark) => ({
    Picture: image({ position: 'absolute', top: 0, width: '100%', height: 180, opacity: isDark ? 0.5 : 1 }),
    All: scrollView({ paddingBottom: 24 }),
    Rows: view({ paddingHorizontal: 16 }),
    Title: text(
      { marginTop: 12, fontSize: 24, fontWeight: '600', lineHeight: 34, color: tokens['common-primary'] },
      { belowPicture: { marginTop: 72 } },
    ),
    Subtitle: text({
      marginTop: 4,
      marginBottom: 20,
      fontSize: 14,
      lineHeight: 20,
      color: tokens['common-secondary'],
    }),
    Row: touchable(
      {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 12,
        marginBottom: 12,
        padding: 14,
        borderWidth: 1,
        borderColor: 'transparent',
        borderRadius: 12,
        backgroundColor: tokens['bg-card'],
      },
      { chosen: { borderColor: tokens['common-blue'] } },
    ),
    Icon: netImage({ width: 44, height: 44 }),
    Words: view({ flex: 1, gap: 2 }),
    Option: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Desc: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Check: image({ width: 20, height: 20 }),
    Empty: view({ width: 20, height: 20, borderRadius: 10, borderWidth: 1.5, borderColor: tokens['common-disabled'] }),
  }),
)

/**
 * Place is the frame that Tag is positioned in, 8 above the top edge of the button. Faded wraps
 * the button but not the tag, which therefore keeps its full strength. Tag takes no touches, so a
 * tap on it reaches the button beneath.
 */
const { Actions, Place, Faded, Tag, TagText } = makeParts(() => ({
  Actions: view({ gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: getSafeBottomMargin() }),
  Place: view({}),
  Faded: view({}, { faded: { opacity: 0.24 } }),
  Tag: view({
    position: 'absolute',
    top: -8,
    right: 12,
    height: 18,
    borderRadius: 9,
    borderBottomLeftRadius: 2,
    overflow: 'hidden',
    pointerEvents: 'none',
  }),
  TagText: text({ paddingHorizontal: 8, fontSize: 11, fontWeight: '500', lineHeight: 18, color: '#FFFFFF' }),
}))

/**
 * Lets the picture show through the title bar, which is drawn over it.
 */
const seeThrough = { backgroundColor: 'transparent' }
/**
 * Stretches the gradient over the whole tag, behind its text. The const assertion keeps 'absolute'
 * a literal type, which a style needs, where a plain object would widen it to string.
 */
const whole = { position: 'absolute', inset: 0 } as const
const red = ['#FA764F', '#F2675A']

/**
 * A component of its own because the tap guard is a hook: the second button is drawn only
 * sometimes, and a hook may not be called under a condition. This way each button that is there
 * brings its own guard.
 */
function ActionButton({ action, isMain }: { action: Action; isMain?: boolean }) {
  const press = useTapOnce(action.onPress)
  return (
    <Place>
      <Faded faded={action.isFaded}>
        <Button type={isMain ? 'button_xl_block_blue_round' : 'button_xl_block_white_round'} onClick={press}>
          {action.text}
        </Button>
      </Faded>
      {action.tag ? (
        <Tag>
          <AngleGradient colors={red} degree={90} style={whole} />
          <TagText>{action.tag}</TagText>
        </Tag>
      ) : null}
    </Place>
  )
}

/** Asks somebody new what the app is to bring. */
export function IntentQuestion({
  title,
  subtitle,
  picture,
  options,
  onToggle,
  onClose,
  main,
  second,
  children,
}: Props) {
  // The cross and the back button share this one guard, so pressing both in quick succession
  // closes once. Two separate guards would let each of them through.
  const close = useTapOnce(onClose)
  useBackButton(close)
  return (
    <Page showTitleBar={false}>
      <All>
        {picture ? <Picture source={picture} resizeMode="cover" /> : null}
        <TitleBar
          style={seeThrough}
          leftComponent={<ImageIcon source={DefaultIcons.close} label="关闭" onPress={close} />}
        />
        <Rows>
          <Title accessibilityRole="header" belowPicture={Boolean(picture)}>
            {title}
          </Title>
          <Subtitle>{subtitle}</Subtitle>
          {options.map(({ option, icon, desc, checked: isChosen }, index) => (
            <Row
              key={option}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              activeOpacity={0.8}
              chosen={isChosen}
              onPress={() => onToggle(index)}
            >
              <Icon source={{ uri: icon }} />
              <Words>
                <Option>{option}</Option>
                <Desc numberOfLines={1}>{desc}</Desc>
              </Words>
              {isChosen ? <Check source={checked} /> : <Empty />}
            </Row>
          ))}
        </Rows>
      </All>
      <Actions>
        <ActionButton action={main} isMain />
        {second ? <ActionButton action={second} /> : null}
      </Actions>
      {children}
    </Page>
  )
}
