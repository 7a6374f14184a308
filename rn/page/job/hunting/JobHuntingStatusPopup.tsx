/*
 * Asks for the state in a popup that its owner opens through a ref. changeHunting looks at what is
 * already in known, requests just the missing part, merges it in and opens. StateForm starts from
 * the known selection, and its submit goes through save, which stores the state, updates known,
 * tells the owner and closes. Because known outlives the closing, a later opening with options and
 * a selection needs no request.
 */
import { pickBy } from 'es-toolkit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { useForm } from '@/core/form/useForm'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import type { HuntState } from '@/page/job/HuntingPreference'
import { HuntStateOptions } from '@/page/job/hunting/HuntStateOptions'
import { getHuntStates, guidanceStep1, type HuntStates, storedState } from '@/page/job/hunting/huntStateRequests'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'
import type { JobPing } from '@/page/job/jobPing'

const route = record({ fr: words, guideType: words })

interface Selection {
  /** 0 for none. */
  selectionStateId?: number
  selectionStateVal?: string
}

export interface JobHuntingStatusPopupHandle {
  /** Opens it, at the given state in place of the stored one. Answers whether it could. */
  changeHunting: (given?: { popupForceSelectIdAndVal?: Selection }) => Promise<boolean>
  /**
   * Undefined stands for a failure that the member has already been told of.
   */
  getBaseData: (path: string) => Promise<HuntStates | undefined>
  ping: JobPing
}

interface Props {
  ref?: Ref<JobHuntingStatusPopupHandle>
  ping: JobPing
  /** From where it is opened. */
  from?: string
  /** The chosen state has been stored. */
  onSaved?: (state: HuntState) => void
}

interface Known extends Selection, Pick<HuntStates, 'hunt_state_meta' | 'user_info'> {}

/**
 * A reply without hunt_state gives id 0 and an empty value, so a newcomer counts as having no
 * selection instead of an unknown one.
 */
const selectionOf = ({ hunt_state: { id = 0, value = '' } = {} }: HuntStates): Selection => ({
  selectionStateId: id,
  selectionStateVal: value,
})

/** Asks how open the member is for other work. What it has loaded stays for the next opening. */
export function JobHuntingStatusPopup({ ref, ping: pingPage, from = '', onSaved }: Props) {
  const { fr, guideType } = useRoute(route)
  const [known, setKnown] = useState<Known>({})
  const [isOpen, setOpen] = useState(false)

  // The caller's fields are spread last and so win over the common ones, for instance over from.
  const ping: JobPing = (event_name, fields) =>
    pingPage(event_name, {
      scene: 'jobHuntingStatusPopup',
      fr: fr || 'opportunity_to_visit',
      from,
      guideType: guideType || '',
      feature_tag: 220309,
      ...fields,
    })

  const getBaseData = (path: string) =>
    getHuntStates(path).catch(error => {
      // The error ends here as a toast. Callers therefore test for undefined and need no catch of
      // their own.
      toast_error_handler(error)
      return undefined
    })

  const open = (news: Known) => {
    // Fields in news win and the others stay. A field that is present but undefined also
    // overwrites, so pass only what was really learned.
    setKnown({ ...known, ...news })
    setOpen(true)
    return true
  }

  const changeHunting: JobHuntingStatusPopupHandle['changeHunting'] = async ({ popupForceSelectIdAndVal } = {}) => {
    // Drops 0 and empty text, so that they cannot overwrite a stored state when spread: {
    // selectionStateId: 0, selectionStateVal: '' } becomes {}, while id 4 with its wording passes
    // unchanged.
    const forced = pickBy(popupForceSelectIdAndVal ?? {}, Boolean)
    const hasOptions = Boolean(known.hunt_state_meta?.length)
    // Everything is known, so it opens without a request. A forced id 4 replaces the known one; an
    // empty forced leaves it.
    if (hasOptions && known.selectionStateId) return open(forced)
    if (hasOptions) {
      // Options are there but the id is still 0, as after a newcomer closed the popup without
      // choosing. The state is asked for again; if that fails, the popup stays closed and the
      // answer is false.
      const stored = await getBaseData('job/v3/preference/opportunity/info')
      return stored !== undefined && open(selectionOf(stored))
    }
    // A selection without options remains when the first load failed under a forced state. Only
    // options and name are fetched, so a retry keeps the forced id.
    if (known.selectionStateId) {
      const base = await getBaseData(guidanceStep1)
      return base !== undefined && open({ hunt_state_meta: base.hunt_state_meta, user_info: base.user_info })
    }
    // First opening. It opens even if both requests fail: the options are then undefined and the
    // form offers the retry. Forced fields come last and beat the stored ones.
    const [base, stored = {}] = await Promise.all([getBaseData(guidanceStep1), getBaseData(storedState)])
    return open({
      hunt_state_meta: stored.hunt_state_meta,
      user_info: base?.user_info,
      ...selectionOf(stored),
      ...forced,
    })
  }
  // Without a dependency list the handle is renewed on each render, so that changeHunting reads
  // the current known and not that of the first render.
  useImperativeHandle(ref, () => ({ changeHunting, getBaseData, ping }))

  const close = (hide_type: string) => {
    ping('job_hunting_status_popup_hide', { hide_type })
    setOpen(false)
  }
  // If saving fails, nothing after the await runs: known keeps the old state, onSaved is not
  // called and the popup stays open.
  const save = async (id: number) => {
    const value = known.hunt_state_meta?.find(option => option.id === id)?.val
    await saveHuntState({ id, value })
    setKnown({ ...known, selectionStateId: id, selectionStateVal: value })
    onSaved?.({ id, value })
    close('submit')
  }
  return (
    <Settling after={isOpen}>
      <PopupModal visible={isOpen} titleStyle={low} footer={null} onClose={() => close('hideIcon')}>
        <StateForm
          key={known.hunt_state_meta?.length}
          {...known}
          ping={ping}
          onSave={save}
          onRetry={() => changeHunting()}
        />
      </PopupModal>
    </Settling>
  )
}

// Holds the cross alone.
const low = { height: 40 }

interface FormProps extends Known {
  ping: JobPing
  onSave: (id: number) => Promise<void>
  /** The states have not come. */
  onRetry: () => void
}

const { Scroll, Greeting, Title } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, paddingHorizontal: 24, paddingBottom: 16 }),
  Greeting: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Title: text({
    marginBottom: 20,
    fontSize: 20,
    fontWeight: '600',
    lineHeight: 28,
    color: tokens['common-primary'],
  }),
}))

/** What is chosen and not stored goes with it when the popup closes. */
function StateForm({ hunt_state_meta = [], user_info, selectionStateId, ping, onSave, onRetry }: FormProps) {
  // The form keeps its own copy of the selection. Its key is the number of options, so it starts
  // afresh when they arrive after a retry.
  const { values, set, isSending, submit } = useForm({
    initial: { chosen: selectionStateId },
    // The default applies to undefined alone. An id of 0 passes it by, but 0 disables the button.
    save: ({ chosen = 1 }) => onSave(chosen),
  })
  const { chosen } = values
  const isEmpty = hunt_state_meta.length === 0
  return (
    <>
      <Scroll>
        <Greeting>{user_info?.name ? `Hi，${user_info.name} ` : 'Hi'}</Greeting>
        <Title accessibilityRole="header">最近是否关注新机会？</Title>
        {isEmpty ? <BlockLoader status="error" onErrorClick={onRetry} /> : null}
        <HuntStateOptions
          options={hunt_state_meta}
          selectionStateId={chosen}
          onChoose={({ id }) => {
            // A tap on the option already chosen is neither reported nor set again.
            if (id === chosen) return
            ping('job_hunting_status_popup_choose', { hunt_state_id: id })
            set({ chosen: id })
          }}
        />
      </Scroll>
      <Button
        type="button_xl_block_black_round"
        style={submitStyle}
        disabled={isEmpty || chosen === 0}
        sending={isSending}
        onClick={submit}
      >
        确定
      </Button>
    </>
  )
}

const submitStyle = { alignSelf: 'center', width: 200, marginBottom: 16 } as const
