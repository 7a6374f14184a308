/*
 * Puts the page together from the store of useSafeJobHunt: the view with switch, companies and
 * preference, the title bar, and the dialogs. Changes in the rows go into the store's form, which
 * saves them after a pause without a save button. Both ways out matter: close stores what still
 * waits, while an unfinished preference leads to a question first. The dialogs for update and
 * guide are opened through the store, the one for leaving by the page itself.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { Dialog, type DialogData, type DialogHandle } from '@/components/overlay/Dialog'
import { PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { ping as track } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { HuntingPreferenceItems } from '@/page/job/preference/HuntingPreferenceItems'
import { LocalSelectDialog, type LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import type { UpdateStateData } from '@/page/job/preference/PreferenceState'
import { itemClicked } from '@/page/job/preference/preferencePing'
import { SafeJobHuntView } from '@/page/job/privacy/SafeJobHuntView'
import { guideText, isFinished, updateText } from '@/page/job/privacy/safeTexts'
import { UnfinishedWords } from '@/page/job/privacy/UnfinishedWords'
import { useSafeJobHunt } from '@/page/job/privacy/useSafeJobHunt'

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

/**
 * Spread first into each dialog's data, so that a dialog can replace any of it with fields of its
 * own.
 */
const look: DialogData = {
  hideCloseIcon: 1,
  modalBottom: 0,
  confirmStyle: 'button_l_exact_black_round',
  cancelStyle: 'button_l_exact_gray_round',
}

/** Looking for work without the own company knowing. */
export default function SafeJobHuntPage() {
  const { react_id, req } = usePageContext()
  const { store, state, hiding, stateData, openings, dialogs } = useSafeJobHunt()
  const { safeJobHuntStatus } = state
  const leaveDialog = useRef<DialogHandle>(null)
  const places = useRef<LocalSelectDialogHandle>(null)
  // Made once and shared: the view writes the scroll offset into it and the title bar follows. A
  // new value on each render would part the two.
  const [animateScrollY] = useState(() => new Animated.Value(0))
  const openSoon = useOpenSoon()
  const ping = (event: string) => track(`safe_job_hunt.${event}`, { req })

  // The last change may be younger than the store's pause, so it is sent now. Nobody waits for the
  // answer; the page closes at once.
  const close = () => {
    ping('all.back.click')
    store.saveWaiting()
    goBack(react_id)
  }
  // Worked out anew on each render, so both the decision to ask and the words of the dialog fit
  // the latest change. A preference that was neither loaded nor touched counts as finished and
  // does not hold the member back.
  const unfinished = store.findUnfinished()
  const leave = useLeave(!isFinished(unfinished), {
    close,
    ask() {
      ping('all.back.click')
      ping('prefer_popup.all.show')
      leaveDialog.current?.show()
    },
  })

  // The dialog goes before the request is sent. If the request fails, the toast of success is not
  // reached.
  const { send: renew } = useSending(async () => {
    ping('update_popup.confirm.click')
    dialogs.update.current?.hide()
    await store.renew()
    toast('更新成功')
  })
  // Changes without jobWantedSettings, such as other parts of the form's state, are taken over but
  // start no save.
  const updateStateData: UpdateStateData = (change, tracked) => {
    if (tracked) track(itemClicked, { req, ...tracked })
    if (!change) return
    store.form.update(change)
    if (change.jobWantedSettings) store.saveSoon()
  }
  return (
    <Frame>
      {state.status === 'loading' ? (
        <PageStateView loaderStatus="loading" />
      ) : (
        <SafeJobHuntView
          hiding={hiding}
          onSwitch={isWished => store.switchTo(isWished ? 1 : 2)}
          onRetry={store.hiding.retry}
          onHelp={() => {
            // The guide is hidden first, and the web page is opened after a pause, so that it does
            // not meet a dialog that is still closing.
            ping('all.title.click')
            dialogs.guide.current?.hide()
            openSoon('n/job/c/safe-job-hunt-guide', '安全求职')
          }}
          companies={state.privacyCompanyData}
          onCompanies={() => openNodePage('jobs/c/privacy', { from: 'safe_job_hunt' }, { title: '屏蔽公司' })}
          preference={
            state.showPInfoOptions ? (
              <HuntingPreferenceItems
                noPreferenceIndustry
                stateData={stateData}
                updateStateData={updateStateData}
                getZhaopinConstData={store.form.getZhaopinConstData}
                localSelectDialogRef={places}
                ping={(event_name, fields) => track(event_name, { req, ...fields })}
                style={belowCard}
              />
            ) : null
          }
          onFold={store.fold}
          harassmentCount={state.antiHarassmentCnt}
          onHarassment={() =>
            openNodePage('jobs/c/anti_harassment', { from: 'safe_job_hunt' }, { title: '防骚扰设置' })
          }
          animateScrollY={animateScrollY}
        />
      )}
      <TitleBar.AnimatedTitleBar
        animateScrollY={animateScrollY}
        scrollTitle="安全求职"
        controllGoBack
        handleBackCb={useTapOnce(leave)}
      />
      <LocalSelectDialog ref={places} constData={stateData.constData} />
      <Settling after={openings}>
        <Dialog
          ref={dialogs.update}
          dialogData={{
            ...look,
            onlyOneText: updateText(safeJobHuntStatus),
            confirmText: '更新状态',
            onConfirmClick: renew,
            cancelText: '暂不更新',
          }}
        />
        <Dialog
          ref={dialogs.guide}
          dialogData={{
            ...look,
            title: ['安全求职已开启'],
            subTitle: [guideText(state.currentCompany)],
            confirmText: '我知道了',
            cancelText: '添加屏蔽公司',
            // This is the dialog's second action, not a refusal: it leads to the page where more
            // companies can be shielded.
            onCancelClick() {
              ping('switch_popup.cancel.click')
              dialogs.guide.current?.hide()
              openSoon('jobs/c/privacy', '屏蔽公司', { from: 'safe_job_hunt_dialog' })
            },
          }}
        />
      </Settling>
      <Dialog
        ref={leaveDialog}
        dialogData={{
          ...look,
          onlyOneText: <UnfinishedWords {...unfinished} />,
          confirmText: '继续添加',
          cancelText: '仍然退出',
          // Leaves without saveWaiting. Should a save still be due, the store checks the
          // preference again and sends nothing while it is unfinished.
          onCancelClick() {
            ping('prefer_popup.cancel.click')
            leaveDialog.current?.hide()
            goBack(react_id)
          },
        }}
      />
    </Frame>
  )
}

/**
 * Square upper corners, so that the rows join the card above. Declared below the component, which
 * is fine because it is read only when rendering, after the module has run.
 */
const belowCard = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
/**
 * In milliseconds, between the tap and the opening of the web page.
 */
const pause = 500

/** Opens a web page once the dialog above this one has gone. */
function useOpenSoon() {
  // Kept in a ref, so that a later call finds the timer of an earlier one: of two taps within the
  // pause, only the second opens a page.
  const jumpTimerId = useRef<ReturnType<typeof setTimeout>>(undefined)
  // When the page is left during the pause, nothing may open over the page that follows.
  useEffect(() => () => clearTimeout(jumpTimerId.current), [])
  return (path: string, title: string, query: object = {}) => {
    clearTimeout(jumpTimerId.current)
    jumpTimerId.current = setTimeout(() => openNodePage(path, query, { title }), pause)
  }
}
