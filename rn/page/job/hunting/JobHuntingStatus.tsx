/*
 * Loads the offered states together with the stored one, lets the member pick one on a full page
 * and saves the pick. fetchStates merges two replies into one record, RecordLoader passes it to
 * StateForm, and useForm holds the chosen id until the button submits it. The route decides what
 * follows: with closeAfterSubmit the page only closes, without it SetHunting is opened first.
 */
import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import { useForm } from '@/core/form/useForm'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { HuntStateOptions } from '@/page/job/hunting/HuntStateOptions'
import { getHuntStates, guidanceStep1, type HuntStates, storedState } from '@/page/job/hunting/huntStateRequests'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'
import { ping } from '@/page/job/jobPing'

const route = record({ closeAfterSubmit: flag, fr: words, title: words, subtitle: words })

async function fetchStates(): Promise<HuntStates> {
  // Both replies are needed, so one failed request fails the whole load. Options and name come
  // from the first reply. The stored state comes from the second and replaces whatever the first
  // held under hunt_state, even with undefined.
  const [offered, { hunt_state }] = await Promise.all([getHuntStates(guidanceStep1), getHuntStates(storedState)])
  // An empty list is treated like a failed load, since a form without options would leave a
  // newcomer with nothing to choose.
  if (!offered.hunt_state_meta?.length) throw new Error('求职状态加载失败')
  return { ...offered, hunt_state }
}

/** Asks how open the member is for other work. Unless that is all, the whole preference follows. */
export default function JobHuntingStatus() {
  const { tokens } = useTheme()
  const states = useRecord({ fetcher: fetchStates })
  useEffect(() => ping('chance_signal_job_hunting_status_show'), [])
  return (
    <Page wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <RecordLoader record={states}>{found => <StateForm {...found} />}</RecordLoader>
    </Page>
  )
}

const { Scroll, Title, Subtitle, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingHorizontal: 24, paddingBottom: 16 }),
  Title: text({ marginTop: 16, fontSize: 22, fontWeight: '600', lineHeight: 30, color: tokens['common-primary'] }),
  Subtitle: text({
    marginTop: 8,
    marginBottom: 24,
    fontSize: 16,
    lineHeight: 24,
    color: tokens['common-secondary'],
  }),
  Foot: view({ marginHorizontal: scaleSize(40), marginBottom: scaleSize(ifIphoneX(64, 32)) }),
}))

function StateForm({ hunt_state_meta = [], user_info, hunt_state }: HuntStates) {
  const page = usePageContext()
  const { closeAfterSubmit: isAll, fr, title, subtitle } = useRoute(route)
  const { values, set, isSending, submit } = useForm({
    initial: { id: hunt_state?.id ?? 0 },
    // The server gets the id and its wording together. The wording is undefined if the stored id
    // is no longer among the options.
    save: ({ id }) => saveHuntState({ id, value: hunt_state_meta.find(option => option.id === id)?.val }),
    onSaved() {
      // SetHunting is opened before this page goes, and fr travels on to it. The react_id given to
      // goBack names this page as the one to close.
      if (!isAll) openSchema(page, screenRoute('SetHunting', { fr }))
      goBack(page.react_id, 0, isAll ? '保存成功' : '')
    },
  })
  return (
    <>
      <Scroll>
        <Title accessibilityRole="header">{title || `Hi, ${user_info?.name ?? ''}`}</Title>
        <Subtitle>{subtitle || '最近关注新机会么？'}</Subtitle>
        <HuntStateOptions options={hunt_state_meta} selectionStateId={values.id} onChoose={({ id }) => set({ id })} />
      </Scroll>
      <Foot>
        <Button type="button_xl_block_black_round" disabled={values.id === 0} sending={isSending} onClick={submit}>
          {isAll ? '完成' : '下一步'}
        </Button>
      </Foot>
    </>
  )
}
