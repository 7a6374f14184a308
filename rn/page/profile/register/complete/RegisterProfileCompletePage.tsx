/*
 * Puts one of the four sign-up pages on the screen and handles what surrounds it: loading, the
 * title bar, the status bar, and leaving or skipping. The page number comes from the editor and
 * does not change here, since each step is a page of its own. On opening, the record is loaded,
 * then gaps may be filled by a guess, and the step reached is noted on the phone. Leaving and
 * skipping end in the workflow, after a question where changes would be lost.
 */
import { useEffect } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { setStausBar } from '@/core/device/setStausBar'
import { setEnableFlingBack } from '@/core/device/swipe'
import { askToLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { useBackButton } from '@/core/navigation/useBackButton'
import { cancelWorkflow, skipCurrentStep } from '@/core/share/workflow'
import { saveJson } from '@/core/storage/hostStorage'
import { BasicInfo } from '@/page/profile/register/complete/BasicInfo'
import { CompanyPosition } from '@/page/profile/register/complete/CompanyPosition'
import { pageNumbers } from '@/page/profile/register/complete/checkInfoFilled'
import type { NewcomerEditor } from '@/page/profile/register/complete/NewcomerEditor'
import { NewcomerRoot, useNewcomerEditor, useNewcomerStatus } from '@/page/profile/register/complete/NewcomerRoot'
import { ProfessionMajor } from '@/page/profile/register/complete/ProfessionMajor'
import { guessProfession, guessRegion } from '@/page/profile/register/complete/predictions'
import { RichInfo } from '@/page/profile/register/complete/RichInfo'
import { useNewcomerNews } from '@/page/profile/register/complete/useNewcomerNews'
import { registerPing } from '@/page/profile/register/registerHost'

const { Skip, SkipText } = makeParts(() => ({
  Skip: touchable({ justifyContent: 'center', height: 40, marginRight: 10 }),
  SkipText: text({ fontSize: 17, color: '#A6ABB7' }),
}))

/**
 * The keys are the values of pageNumbers, so a new page needs an entry in both.
 */
const pages = { 1: BasicInfo, 2: CompanyPosition, 3: ProfessionMajor, 4: RichInfo }

/**
 * Loading has to finish first, as isRemote is read from its outcome. A remote record gets no
 * guesses. Otherwise page 1 guesses the region and page 3 the profession; pages 2 and 4 have none.
 */
async function open(editor: NewcomerEditor) {
  await editor.load()
  if (editor.isRemote) return
  if (editor.pageNumber === pageNumbers.BasicInfo) await guessRegion(editor)
  if (editor.pageNumber === pageNumbers.ProfessionMajor) await guessProfession(editor)
}

/** The sign-up in up to four pages. The host opens each with the link that the one before has handed back. */
function CompletePage() {
  const editor = useNewcomerEditor()
  const { page, pageNumber, route } = editor
  const { react_id } = page
  const { tokens, isDark } = useTheme()
  const status = useNewcomerStatus()
  const Content = pages[pageNumber]
  const isRich = pageNumber === pageNumbers.RichInfo

  useNewcomerNews(editor)
  // The editor stays the same while the page lives, so this runs on opening and not at each change
  // of the record. The step is stored under the uid of the link, or else that of the account: uid
  // 1002 on page 2 gives register_stop_1002 with step 2. Page 4 leaves no such note.
  useEffect(() => {
    void open(editor)
    registerPing(page, 'profile_register_page_show', { pageNumber })
    if (!isRich) saveJson(`register_stop_${route.uid ?? page.auth_info.u}`, { step: pageNumber, time: Date.now() })
  }, [editor, page, pageNumber, route, isRich])
  useEffect(() => setStausBar(react_id, !isDark), [react_id, isDark])

  // A slip of the finger must not end a registration: the title bar leads out of it.
  useBackButton(() => !isIOS())
  // Swiping back is turned off half a second after opening. If the page goes away sooner, the
  // timer is cleared and the call is never made. iOS is left as it is.
  useEffect(() => {
    if (isIOS()) return
    const timer = setTimeout(() => setEnableFlingBack(react_id, false), 500)
    return () => clearTimeout(timer)
  }, [react_id])

  const close = () => cancelWorkflow(react_id)
  // What was entered before there is a login is kept on the phone.
  const { send: leave } = useSending(() => (editor.isRemote && editor.isChanged ? askToLeave(close) : close()))
  const pass = () => skipCurrentStep(react_id)
  // Unlike leave, this asks after any change, whether or not the record is remote.
  const { send: skip } = useSending(() => (editor.isChanged ? askToLeave(pass) : pass()))
  // The same open serves a retry after an error, so the guesses are also made up for once the load
  // succeeds.
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      loaderStatus={status}
      onErrorClick={() => void open(editor)}
      CustomTitleBar={
        isRich ? (
          <TitleBar
            style={{ backgroundColor: 'transparent' }}
            leftComponent={false}
            rightComponent={
              <Skip hitSlop={10} onPress={skip}>
                <SkipText>跳过</SkipText>
              </Skip>
            }
          />
        ) : (
          <TitleBar leftComponent={<BackButton onPress={leave} />} />
        )
      }
    >
      <Content />
    </Page>
  )
}

/**
 * The wrapper supplies the editor's context, without which useNewcomerEditor in CompletePage and
 * its rows would throw.
 */
const RegisterProfileCompletePage = NewcomerRoot(CompletePage)
export default RegisterProfileCompletePage
