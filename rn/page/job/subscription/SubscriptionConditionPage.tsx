/*
 * Loads the condition to edit, lets the member change it and saves it. SubscriptionConditionPage
 * finds the stored condition or builds a first one, and mounts ConditionEditor only when that
 * record has data. The editor turns the condition into form values with formOf, and back with
 * conditionOf on saving. isNew travels along with the condition and decides the label of the
 * button and what follows a save.
 */
import { useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { getHuntingPreference } from '@/page/job/huntingPreferenceApi'
import { SubscribeSuccessView } from '@/page/job/subscription/SubscribeSuccessView'
import { SubscriptionConditionForm } from '@/page/job/subscription/SubscriptionConditionForm'
import {
  conditionOf,
  defaultCondition,
  formOf,
  type SubscriptionForm,
} from '@/page/job/subscription/subscriptionCondition'
import {
  getSubscription,
  getSubscriptionState,
  type SubscriptionCondition,
  saveSubscription,
} from '@/page/job/subscription/subscriptionRequests'

/**
 * Both flags matter only for a first condition: they keep the cities or positions of the
 * preference out of it. A stored subscription is shown whole.
 */
const route = record({ noCity: flag, noPosition: flag })

const { Foot } = makeParts(tokens => ({
  Foot: view({
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: 12 + PADDING_BOTTOM,
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * A subscription needs at least one position. The other fields may stay empty, which means no
 * restriction.
 */
function check({ positions }: SubscriptionForm) {
  if (positions.length > 0) return true
  toast('请选择职位方向')
  return false
}

interface Stored {
  condition: SubscriptionCondition
  /** There is no subscription yet. */
  isNew: boolean
}

/** The condition of the member's subscription, or a first one after what work is looked for. */
export default function SubscriptionConditionPage() {
  const { noCity, noPosition } = useRoute(route)
  const stored = useRecord({
    async fetcher(): Promise<Stored> {
      // The two requests do not depend on each other and run together; if either fails, the whole
      // record fails.
      const [condition, { sub_state }] = await Promise.all([getSubscription(), getSubscriptionState()])
      // A condition alone is not enough: the server may still hold one for a member whose
      // sub_state is 0, and that member begins anew.
      if (condition && sub_state) return { condition, isNew: false }
      const without = { cities: Boolean(noCity), positions: Boolean(noPosition) }
      // The preference is asked for only on this path, so editing an existing subscription does
      // not wait for it.
      return { condition: defaultCondition(await getHuntingPreference(), without), isNew: true }
    },
  })
  if (stored.data) return <ConditionEditor {...stored.data} />
  return (
    <Page pageTitle="订阅条件">
      <RecordLoader record={stored}>{() => null}</RecordLoader>
    </Page>
  )
}

function ConditionEditor({ condition, isNew }: Stored) {
  const { react_id } = usePageContext()
  // The function form runs formOf once for each mount, so initial stays the same object while the
  // form is edited.
  const [initial] = useState(() => formOf(condition))
  const [isDone, setDone] = useState(false)
  const { values, isChanged, isSending, set, submit } = useForm({
    initial,
    check,
    save: form => saveSubscription(conditionOf(form)),
    // A first save stays on the page and shows the success view, whose button leads back; a later
    // save leaves at once with a message.
    onSaved: () => (isNew ? setDone(true) : goBack(react_id, 0, '保存成功')),
  })
  // After a first save the page is still open, so isDone makes sure that leaving no longer counts
  // as giving up changes.
  const leave = useLeave(isChanged && !isDone)
  return (
    <Page CustomTitleBar={<TitleBar title="订阅条件" leftComponent={<BackButton onPress={leave} />} />}>
      {isDone ? (
        <>
          <SubscribeSuccessView />
          <Button type="button_l_fixed_blue_round" style={centred} onClick={() => goBack(react_id)}>
            查看职位
          </Button>
        </>
      ) : (
        <>
          <SubscriptionConditionForm values={values} isSending={isSending} set={set} />
          <Foot>
            <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
              {isNew ? '订阅' : '保存'}
            </Button>
          </Foot>
        </>
      )}
    </Page>
  )
}

const centred = { alignSelf: 'center', marginTop: 24 } as const
