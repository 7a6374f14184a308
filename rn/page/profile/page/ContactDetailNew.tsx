/*
 * Lays out a member's profile and starts the work that goes with opening it: records, news,
 * redirects, the kept copy and the owner's name prompt. `useFetchBasic` supplies the answer, while
 * `usePreLoadData` supplies what can be shown before it. These two and the error decide between a
 * full error page, a header with the reason below it, a placeholder and the finished page.
 * Scrolling goes to the title bar through a ref instead of state, so that it does not render the
 * whole page again.
 */
import { useEffect, useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePageContext } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { MemberGuide } from '@/page/member/MemberGuide'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { BottomContactButton } from '@/page/profile/contact/BottomContactButton'
import { saveUserSaveToNativeCache } from '@/page/profile/edit/save/saveUserSaveToNativeCache'
import { PlaceholderSection } from '@/page/profile/frame/PlaceholderSection'
import { onScroll } from '@/page/profile/frame/useModuleExposure'
import { handleFullScreenDialog } from '@/page/profile/guide/handleFullScreenDialog'
import { ProfileHeader } from '@/page/profile/header/ProfileHeader'
import { modules } from '@/page/profile/page/modules'
import { PreviewBar } from '@/page/profile/page/PreviewBar'
import { ProfileTitleBar } from '@/page/profile/page/ProfileTitleBar'
import { usePageShowRecord } from '@/page/profile/page/pageShowRecord'
import { usePreLoadData } from '@/page/profile/page/usePreLoadData'
import { useProfileNews } from '@/page/profile/page/useProfileNews'
import { useRedirect } from '@/page/profile/page/useRedirect'
import { ProfileFollowBubble } from '@/page/profile/piece/ProfileFollowBubble'
import { useMemberSearchHistoryAction } from '@/page/profile/useMemberSearchHistoryAction'

const { Frame, Over, End, Failed } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Over: view({ position: 'absolute', top: 0, left: 0, right: 0 }),
  // The bar below the page lies over it.
  End: view({ height: 120 }),
  Failed: view({ height: 360 }),
}))

/** The profile of one member. */
export function ContactDetailNew() {
  const { data, error, mutate } = useFetchBasic()
  const preLoadData = usePreLoadData()
  const bar = useRef<FadingTitleBarHandle>(null)
  usePageShowRecord(data)
  useProfileNews()
  // No id is passed for owners, nor before the answer has come.
  useMemberSearchHistoryAction({ uid: data?.isMe ? undefined : data?.card?.id })
  useRedirect()
  useKeptCopy()
  useNamePrompt()

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The bar is moved directly through its handle; it may not be mounted yet, hence the optional
    // call.
    bar.current?.updateByScrollY(nativeEvent.contentOffset.y)
    onScroll()
  }
  // An error after data has arrived, say from a later request, does not replace the profile:
  // `failure` stays null as long as `data` is there.
  const failure =
    error && !data ? (
      <PageStateView loaderStatus="error" loaderErrorDesc={err_to_msg(error)} onErrorClick={() => mutate()} />
    ) : null
  // With neither data nor preloaded fields, a failure fills the page. With preloaded fields, the
  // header stays and the failure stands below it. With neither data nor failure, the placeholder
  // fills the gap. The title bar and the bottom parts are drawn in each case, so one can still
  // leave a failed page. `Over` comes after the scrolling content to lie above it, and `box-none`
  // lets touches through where it has no child.
  return (
    <Frame>
      {failure && !preLoadData ? (
        failure
      ) : (
        <ExposureContainer exposureMode="scrollView">
          <ScrollView onScroll={scroll} scrollEventThrottle={16}>
            <ProfileHeader preLoadData={preLoadData} autoShowEditHeadline={Boolean(data?.isMe)} />
            {failure ? <Failed>{failure}</Failed> : null}
            {data || failure ? null : <PlaceholderSection />}
            {modules.map((Module, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
              <Module key={place} />
            ))}
            <End />
          </ScrollView>
        </ExposureContainer>
      )}
      <Over pointerEvents="box-none">
        <ProfileTitleBar ref={bar} />
        <ProfileFollowBubble />
      </Over>
      <BottomContactButton />
      <PreviewBar />
      <MemberGuide />
    </Frame>
  )
}

/** Owners without a name are asked for it each time that they look at their page. */
function useNamePrompt() {
  const { data } = useFetchBasic()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is known whose page it is
  useEffect(() => {
    // Depends on `isMe` alone, so a later answer with newer data does not ask again while the page
    // stays open.
    if (data?.isMe) handleFullScreenDialog(data)
  }, [data?.isMe])
}

/** The next opening begins with what is shown now. */
function useKeptCopy() {
  // The answer and its `card` are copied one level deep, so fields that are added to them on
  // saving do not turn up in the data on screen. Objects further down are still shared and must
  // not be changed there.
  const { data } = useFetchBasic()
  const page = usePageContext()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
  useEffect(() => {
    // The host's card gets further fields.
    if (data) saveUserSaveToNativeCache({ ...data, card: data.card && { ...data.card } }, page)
  }, [data])
}
