/*
 * Shows the phone privacy settings as rows, each of which opens a selection dialog through a ref.
 * usePhonePrivacy supplies the options, the settings in force and the save function; a confirmed
 * choice goes to save, and the row reads as being saved until the hook has settled it. Without
 * settings the page shows its loading or error state instead of rows. The compact page has the
 * frequency row and dialog alone.
 */
import { useRef, useState } from 'react'
import { Animated } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { ping as track } from '@/core/tracking/ping'
import { PhonePrivacyView, ProtectionHead } from '@/page/job/privacy/PhonePrivacyView'
import { PrivacyIntroduction } from '@/page/job/privacy/PrivacyIntroduction'
import type { PhoneOption } from '@/page/job/privacy/phonePrivacy'
import { usePhonePrivacy } from '@/page/job/privacy/usePhonePrivacy'

const route = record({ compact: flag })

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/**
 * Takes the place of a row's value while its change is under way, so that an unconfirmed choice is
 * never shown as being in force.
 */
const saving = '保存中…'

/**
 * Compares as strings, so 1 equals '1' and the pair [3, 1] equals ['3', '1'], both being '3,1'.
 * Two arrays would never be equal by ===. Without options or a match the label is undefined.
 */
const labelOf = (options: readonly PhoneOption[] = [], value?: PhoneOption['value']) =>
  options.find(option => String(option.value) === String(value))?.label

/** Who may call a seeker, and how often. The compact page asks for the second alone. */
export default function VirtualPhonePrivacyPage() {
  const { req } = usePageContext()
  const { compact: isCompact } = useRoute(route)
  const { data, settings, status, retry, isOnItsWay, save } = usePhonePrivacy()
  // Made once and shared by the scrolling view, which gets it to report its offset, and the title
  // bar, which follows it. A new value on each render would part the two.
  const [animateScrollY] = useState(() => new Animated.Value(0))
  const frequency = useRef<OverlayHandle>(null)
  const time = useRef<OverlayHandle>(null)
  const caller = useRef<OverlayHandle>(null)

  // Before the first answer data is an empty record, so these may be undefined.
  const { caller_category_config, call_frequency_config, suggest_contact_time_config } = data
  // The defaults fill in only fields that are undefined: with neither limit given, the row and the
  // dialog take 3 calls in 1 day. A 0 from the server stays 0.
  const { calls_limit = 3, days_limit = 1, suggest_contact_time = 0 } = settings ?? {}
  // Calls first, then days: the same order as in the option values and in onConfirm below.
  const calls = [calls_limit, days_limit]
  // Unless status is 1, a stored caller category is not in force. -1 then stands for no choice,
  // and the tests expect no radio to be checked for such a member.
  const caller_category = settings?.status === 1 ? (settings.caller_category ?? -1) : -1

  const ping = (event: string, fields?: object) => track(`phone_privacy_protect.${event}`, { req, ...fields })
  /** What a dialog records: that it opens, that it goes, and each choice. */
  const recorded = (name: string) => ({
    onShow: () => ping(`${name}_popup.show`),
    onHide: () => ping(`${name}_popup.hide`),
    // Fires on a change within the dialog, apart from onConfirm, which does the saving. For the
    // frequency the recorded value is the pair.
    onChange: ({ value }: PhoneOption) => ping(`${name}_option.click`, { change_option: value }),
  })

  const frequencyEntry = {
    title: '设置每日联系次数',
    value: isOnItsWay('calls_limit') || isOnItsWay('days_limit') ? saving : labelOf(call_frequency_config, calls),
    onPress: () => frequency.current?.show(),
  }
  const timeEntry = {
    title: '设置建议联系时间',
    value: isOnItsWay('suggest_contact_time') ? saving : labelOf(suggest_contact_time_config, suggest_contact_time),
    onPress: () => time.current?.show(),
  }
  const callerEntry = {
    title: '设置拨打权限',
    value: isOnItsWay('caller_category') ? saving : labelOf(caller_category_config, caller_category),
    onPress: () => caller.current?.show(),
  }
  // Without protection, a falsy status, only the caller row is left, as the way to switch it on.
  // The compact page lists the frequency whatever the status is.
  const entries = isCompact ? [frequencyEntry] : [...(settings?.status ? [frequencyEntry, timeEntry] : []), callerEntry]
  return (
    <Frame>
      {settings ? (
        <PhonePrivacyView
          head={isCompact ? <PrivacyIntroduction /> : <ProtectionHead />}
          entries={entries}
          animateScrollY={animateScrollY}
        />
      ) : (
        <PageStateView loaderStatus={status} onErrorClick={retry} />
      )}
      <TitleBar.AnimatedTitleBar animateScrollY={animateScrollY} scrollTitle="手机号隐私保护" />
      <SelectionDialog
        ref={frequency}
        title="虚拟电话每日最多联系次数"
        options={call_frequency_config}
        value={calls}
        {...recorded('v_call_frequency')}
        onConfirm={({ value }) => {
          // Wrapping and flattening lets the pair pass the types as a plain list: ['5', '1']
          // becomes 5 and 1. Both are saved together, as one means nothing without the other.
          const [calls_limit, days_limit] = [value].flat().map(Number)
          save({ calls_limit, days_limit })
        }}
      />
      {isCompact ? null : (
        <>
          <SelectionDialog
            ref={time}
            title="虚拟电话建议联系时间"
            subTitle="仅作为给招聘方的提示"
            options={suggest_contact_time_config}
            value={suggest_contact_time}
            onConfirm={({ value }) => save({ suggest_contact_time: Number(value) })}
          />
          <SelectionDialog
            ref={caller}
            title="谁可以给我拨打虚拟电话"
            RadioType="bgArea"
            options={caller_category_config}
            value={caller_category}
            {...recorded('v_call_permission')}
            onConfirm={({ value }) => save({ caller_category: Number(value) })}
          />
        </>
      )}
    </Frame>
  )
}
