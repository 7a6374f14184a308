/*
 * Lets the member fill in his card on one scrolled page. The hooks that come with `CardRoot`
 * supply the card, the loaded record, the editor and the status; the card goes down to
 * `BusinessCard_index` as business data, and edits return through `editor.updateInfo`. A save
 * passes the form's own check first and then goes to `useCardSave`, which is given a check of the
 * name. The route decides whether the page counts as a step of a longer way or stands alone.
 */
import { useMemo, useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { TitleBar } from '@/components/bar/TitleBar'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useLeave } from '@/core/form/useLeave'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { pingEvent } from '@/core/tracking/ping'
import { CardRoot, useCard, useCardEditor, useCardSending, useCardStatus } from '@/page/profile/card/CardRoot'
import { faultOfName } from '@/page/profile/card/cardChecks'
import { BusinessCard_index } from '@/page/profile/card/complete/BusinessCard_index'
import { businessDataOf } from '@/page/profile/card/complete/businessData'
import { StepHeader, TYPE_CARD, TYPE_EDU, TYPE_WORK } from '@/page/profile/card/complete/StepHeader'
import { useCardSave } from '@/page/profile/card/useCardSave'
import { GuideStepProgress } from '@/page/profile/guideFrame/GuideStepProgress'

const route = record({ extendData: text, useWhiteStyle: flag, onlyBusinessCard: text })

/**
 * Lies over the scrolled content instead of taking room above it, so the bar can fade in on top of
 * the heading.
 */
const { Over } = makeParts(() => ({ Over: view({ position: 'absolute', top: 0, left: 0, right: 0 }) }))

/** Asks for what a card lacks before the member can reach others. */
function CompleteCardPage() {
  const editor = useCardEditor()
  const status = useCardStatus()
  const isSending = useCardSending()
  const card = useCard(card => card)
  const loaded = useCard((_card, loaded) => loaded)
  // Kept until the card itself changes, so that a render for another reason, such as the start of
  // sending, hands down the same object.
  const businessData = useMemo(() => businessDataOf(card), [card])
  // Stays true after the first attempt: the form sets it to true and does not take it back.
  const [hasClickSave, setHasClickSave] = useState(false)
  const isCardOnly = useRoute(route).onlyBusinessCard === '1'
  const { tokens } = useTheme()

  // An unchanged name gives no faults, even if `faultOfName` would object to it. A changed one
  // gives a list with its fault, or an empty list if there is none. A missing name is read as '',
  // which differs from a loaded `undefined`, so it is checked as well.
  const { save } = useCardSave({
    source: 'CompleteBusinessCard',
    // A name that the server has taken once may stay.
    faultsOf: ({ realname = '' }, loaded) =>
      realname === loaded.realname ? [] : ([faultOfName(realname)].filter(Boolean) as string[]),
  })
  // The selector ignores the card it is handed and asks the editor. A bare read of
  // `editor.isChanged` would not by itself make the page render again.
  const isChanged = useCard(() => editor.isChanged)
  const closeStep = useGuideStepClose()
  // Both ways out, the back button before loading ends and the bar afterwards, use this one
  // function, so that neither passes by the question of unsaved changes.
  const leave = useLeave(isChanged, { close: closeStep })

  // Only 'finished' shows the form. 'error' offers another `editor.load()`, and any other status
  // counts as loading. Until then a plain title bar with a back button stands in for the fading
  // one.
  const isLoaded = status === 'finished'
  // The scroll position goes to the bar through this ref and not through state, so scrolling does
  // not render the whole form again. At an offset of 30 the bar is told 60.
  const bar = useRef<FadingTitleBarHandle>(null)
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={isLoaded ? null : <TitleBar leftComponent={<BackButton onPress={leave} />} />}
      showTitleBar={false}
      loaderStatus={isLoaded ? 'success' : status === 'error' ? 'error' : 'loading'}
      onErrorClick={() => void editor.load()}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        // Twice as fast as the page: its heading must not shine through the bar's own title.
        onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(2 * nativeEvent.contentOffset.y)}
      >
        <Steps isCardOnly={isCardOnly} />
        <BusinessCard_index
          businessData={businessData}
          oldBusinessData={loaded}
          updateBusinessData={editor.updateInfo}
          hasClickSave={hasClickSave}
          setHasClickSave={setHasClickSave}
          ping={fields => pingEvent(editor.page, 'complete_business_card', fields)}
          isAvatarOptional={isCardOnly}
          isSending={isSending}
          onSave={save}
        />
      </ScrollView>
      <Over>
        <FadingTitleBar
          ref={bar}
          fullMode
          useSetNativeProps
          transparentStatusBarBg
          title="完善名片"
          closeFunc={leave}
        />
      </Over>
    </Page>
  )
}

/** Where the card stands on the way to a complete profile. Alone, it is no step. */
function Steps({ isCardOnly }: { isCardOnly: boolean }) {
  const { extendData, useWhiteStyle } = useRoute(route)
  // A card without the list counts as one with an empty list: no job yet. The studies below are
  // read likewise.
  const hasJob = useCard(({ work_exp = [] }) => work_exp.length > 0)
  const hasStudies = useCard(({ education = [] }) => education.length > 0)
  // The card's own step stays at 0 while it is being filled in; the others are 1 as soon as there
  // is one entry. Two jobs and no studies give 0, 1, 0.
  const progresses = [
    { type: TYPE_CARD, value: 0 },
    { type: TYPE_WORK, value: Number(hasJob) },
    { type: TYPE_EDU, value: Number(hasStudies) },
  ] as const
  // With `extendData` the progress comes from `GuideStepProgress`, so the header gets an empty
  // list and the two are not shown together. `isCardOnly` empties the header's list too, but does
  // not hold back `GuideStepProgress`.
  return (
    <>
      <StepHeader
        title="完善名片，让更多人认识你"
        progresses={isCardOnly || extendData ? [] : progresses}
        currentProgress={TYPE_CARD}
        useWhiteStyle={Boolean(useWhiteStyle)}
      />
      {extendData ? <GuideStepProgress pageName="business" /> : null}
    </>
  )
}

/**
 * The page calls `useCard` and its kin, which belong to `CardRoot`, so it is exported only in this
 * wrapping.
 */
const CompleteBusinessCard = CardRoot(CompleteCardPage)
export default CompleteBusinessCard
