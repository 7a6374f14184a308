/*
 * Asks for position and place on a first step, then for salary and the state of the search on a
 * last one. The step is local state of one page, and both steps edit the same form, so going back
 * keeps what was chosen. The button of the first step only checks and moves on; the preference is
 * saved from the last step, with finish handed in as what follows. The states to choose from come
 * by a request of their own.
 */
import { useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { getHuntStates, guidanceStep1 } from '@/page/job/hunting/huntStateRequests'
import { HuntIntentionItems } from '@/page/job/preference/HuntIntentionItems'
import { HuntingInfoForms } from '@/page/job/preference/HuntingInfoForms'
import { LocalSelectDialog } from '@/page/job/preference/LocalSelectDialog'
import { PreferenceOptionChips } from '@/page/job/preference/PreferenceOptionChips'
import { useFinishAfterSave } from '@/page/job/preference/useFinishAfterSave'
import { usePreferenceForm } from '@/page/job/preference/usePreferenceForm'

const route = record({ page_index: number })

const { Scroll, Title, Words, Question, States, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingHorizontal: 24, paddingBottom: 24 }),
  Title: text({ marginTop: 16, fontSize: 22, fontWeight: '600', lineHeight: 30, color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, marginBottom: 16, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
  Question: text({ marginVertical: 12, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  // The options are white.
  States: view({ padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Foot: view({ paddingTop: 12, paddingHorizontal: 24, paddingBottom: 24 }),
}))

/**
 * These stand outside the component, so the rows get the same array on every render.
 */
const whatAndWhere = ['position', 'place'] as const
const howMuch = ['salary'] as const

/** Leads who has no preference yet through its parts: what and where first, then the salary and the state of the search. */
export default function JobIntentionGuidePage() {
  const { tokens } = useTheme()
  // Opened with page_index=2 the page starts on the salary; with any other value, or none, it
  // starts on position and place.
  const beginsLast = useRoute(route).page_index === 2
  const [isLast, setLast] = useState(beginsLast)
  const { finish, dialog } = useFinishAfterSave()
  const { form, items, isChanged, isSending, save } = usePreferenceForm({ onSaved: finish })
  const states = useRecord({ fetcher: () => getHuntStates(guidanceStep1) })
  // There is a step to go back to only where the member came through the first one. With
  // page_index=1 the last step leads back; with page_index=2 this stays undefined, because the
  // first step was never shown.
  const stepBack = isLast && !beginsLast ? () => setLast(false) : undefined
  // The step back serves both for closing and for asking, so a member with unsaved choices returns
  // to the first step without a question: those choices are still in the form.
  const leave = useLeave(isChanged, { close: stepBack, ask: stepBack })

  const { jobWantedSettings, constData, hunt_state, status } = items.stateData
  // The settings are an empty object until the preference is loaded, and a newcomer may have no
  // lists. The defaults let the length checks below work in both cases.
  const { position_info = [], address_info = [], salary_info } = jobWantedSettings
  // While this is undefined the question about the state is left out, and the salary alone is
  // enough to finish.
  const options = states.data?.hunt_state_meta

  // Gives one message at a time: with neither chosen, the member hears about the position first.
  // Nothing is sent here.
  const goOn = () => {
    if (position_info.length === 0) return toast('请选择期望职位')
    if (address_info.length === 0) return toast('请选择期望城市')
    setLast(true)
  }
  // Only the salary is required; a state of the search that was not chosen does not hold up the
  // save.
  const end = () => (salary_info?.salary_name ? save() : toast('请选择期望薪资'))
  // The change handler reads the settings from form.getState() when it is called, not from this
  // render. A place picked after another edit would otherwise bring back the older settings. The
  // button is disabled while loading, so the checks never run on lists that are still to come.
  return (
    <Page
      CustomTitleBar={<TitleBar leftComponent={<BackButton onPress={leave} />} />}
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
    >
      <Scroll>
        <Title accessibilityRole="header">{isLast ? '你期望的薪资是？' : '你想找什么样的工作？'}</Title>
        <Words>填写后为你推荐合适的职位，随时可以修改</Words>
        {status === 'loading' ? (
          <HuntingInfoForms height={40} />
        ) : (
          <HuntIntentionItems
            asks={isLast ? howMuch : whatAndWhere}
            jobWantedSettings={jobWantedSettings}
            change={fields => form.update({ jobWantedSettings: { ...form.getState().jobWantedSettings, ...fields } })}
            localSelectDialogRef={items.localSelectDialogRef}
            constData={constData}
            getZhaopinConstData={items.getZhaopinConstData}
          />
        )}
        {isLast && options ? (
          <>
            <Question>最近是否关注新机会？</Question>
            <States>
              <PreferenceOptionChips
                value={hunt_state?.id}
                options={options}
                onChange={id => form.update({ hunt_state: { id, value: options.find(state => state.id === id)?.val } })}
              />
            </States>
          </>
        ) : null}
      </Scroll>
      <Foot>
        <Button
          type="button_xl_block_blue_round"
          disabled={status === 'loading'}
          sending={isSending}
          onClick={isLast ? end : goOn}
        >
          {isLast ? '完成' : '下一步'}
        </Button>
      </Foot>
      <LocalSelectDialog ref={items.localSelectDialogRef} constData={constData} />
      {dialog}
    </Page>
  )
}
