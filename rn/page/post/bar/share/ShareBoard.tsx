import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'

/** One option of the panel. */
export interface ShareOption {
  text: string
  icon: string
  /** The option undoes what it names, or cannot be used. */
  anti?: boolean | number
  /** What stands there then. */
  anti_text?: string
  anti_icon?: string
  /** Why it cannot be used. */
  antiToast?: string
  click_pings?: readonly string[]
}

export interface SharePanelRows<Option extends ShareOption> {
  share_options?: readonly Option[]
  function_options?: readonly Option[]
  /** Records of the panel's opening, and of one that was left without a choice. */
  show_pings?: readonly string[]
  cancel_pings?: readonly string[]
}

export type SharePanelRow = 'share' | 'function'

interface Props<Option extends ShareOption> {
  data: SharePanelRows<Option>
  title?: string
  /** Gets the row of the option too. */
  onChoose: (option: Option, row: SharePanelRow) => void
  onCancel: () => void
}

const { Desc, Section, Option, Icon, OptionName, LineView, CancelButton, CancelText } = makeParts((tokens, isDark) => ({
  Desc: text({
    marginLeft: scaleSize(40),
    fontSize: scaleSize(28),
    lineHeight: 20,
    fontWeight: '500',
    color: tokens['common-primary'],
  }),
  Section: scrollView({ flexGrow: 0, marginTop: scaleSize(32) }),
  // All alike, whatever their names: the icons of both rows stand below each other.
  Option: touchable({ alignItems: 'center', width: 48, marginLeft: 24 }, { last: { marginRight: 24 } }),
  Icon: image({ width: 48, height: 48 }),
  OptionName: text({
    marginTop: scaleSize(12),
    // A longer name reaches into the gaps.
    maxWidth: 72,
    marginHorizontal: -12,
    fontSize: scaleSize(24),
    lineHeight: 17,
    color: tokens['common-secondary'],
  }),
  LineView: view({
    height: StyleSheet.hairlineWidth,
    marginTop: scaleSize(32),
    marginHorizontal: scaleSize(32),
    backgroundColor: tokens[isDark ? 'common-border' : 'common-disabled'],
  }),
  CancelButton: touchable({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(104),
  }),
  CancelText: text({ fontSize: scaleSize(28), color: tokens['common-primary'] }),
}))

/** What a share panel holds: where to share, in a row, and below it what else can be done. */
export function ShareBoard<Entry extends ShareOption>({ data, title = '分享到', onChoose, ...props }: Props<Entry>) {
  const page = usePageContext()
  const onCancel = useTapOnce(props.onCancel)
  const choose = (option: Entry, row: SharePanelRow) => {
    logSchema(page, option.click_pings)
    if (option.anti && option.antiToast) toast(option.antiToast)
    else onChoose(option, row)
  }
  const renderRow = (row: SharePanelRow, options: readonly Entry[] = []) =>
    options.length > 0 ? (
      <>
        <Section horizontal showsHorizontalScrollIndicator={false}>
          {options.map((option, index) => (
            <OptionView
              key={option.text}
              option={option}
              isLast={index === options.length - 1}
              onPress={() => choose(option, row)}
            />
          ))}
        </Section>
        <LineView />
      </>
    ) : null

  return (
    <>
      <Desc numberOfLines={1}>{title}</Desc>
      {renderRow('share', data.share_options)}
      {renderRow('function', data.function_options)}
      <CancelButton onPress={onCancel}>
        <CancelText>取消</CancelText>
      </CancelButton>
    </>
  )
}

interface OptionProps {
  option: ShareOption
  isLast: boolean
  onPress: () => void
}

const OptionView = ({ option, isLast, onPress }: OptionProps) => {
  const { anti, anti_text = option.text, anti_icon = option.icon } = option
  const name = anti ? anti_text : option.text
  return (
    <Option last={isLast} onPress={useTapOnce(onPress)}>
      <Icon source={{ uri: anti ? anti_icon : option.icon }} />
      <OptionName numberOfLines={1}>{name}</OptionName>
    </Option>
  )
}
