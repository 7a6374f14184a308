/*
 * Lists people who may know the member from a saved job or from studies, and offers to add another
 * one. The saved experience picks the people and the wording, while the route picks one of two
 * designs: a header with a close icon, or a greeting with a back icon. Both share the list, its
 * pings and the title bar that floats above it and follows the scrolling.
 */
import { useCallback, useRef, useState } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { useClosePage } from '@/components/bar/useClosePage'
import { IconPicture } from '@/components/icon/IconPicture'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import { usePagedList } from '@/core/list/usePagedList'
import { useMyInfo } from '@/core/member/useMyInfo'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { PersonCard } from '@/page/network/card/PersonCard'
import { followContacts } from '@/page/network/followContacts'
import { ExpFriendsHeader, ExpFriendsTip } from '@/page/network/guide/ExpFriendsTip'
import { findPeopleOfExp, foundTitle, savedExpOf } from '@/page/network/guide/savedExp'
import { useExpFriendsPings } from '@/page/network/guide/useExpFriendsPings'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { type ContactCardData, keyOfContact } from '@/page/record/person/ContactCardData'

/**
 * Title and subtitle are optional: where they are missing or empty, the header falls back to texts
 * of its own.
 */
const route = record({ title: words, subTitle: words, work_save_recommend: flag })

/**
 * Bar lies over the list, so the list headers leave room for it themselves. AddAnother grows by
 * the same 20 that it pads at the bottom on an iPhone X, 80 instead of 60, which keeps its label
 * above the home indicator.
 */
const { Frame, Bar, AddAnother, AddText } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Bar: view({ position: 'absolute', top: 0, right: 0, left: 0 }),
  AddAnother: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 60 + ifIphoneX(20, 0),
    paddingBottom: ifIphoneX(20, 0),
    borderTopWidth: 1,
    borderColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  AddText: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-blue'] }),
}))

/** Whom the member may know from a job or from studies that were just saved. */
export default function ExpFriendsPage() {
  const { req } = usePageContext()
  const { tokens } = useTheme()
  const close = useClosePage()
  // Scrolling reaches the bar through this handle and not through state, so the page does not
  // render with every scroll event. An offset of 30 is passed on as 60.
  const bar = useRef<FadingTitleBarHandle>(null)
  // Read once, when the page opens, so the filter of the list stays the same object across
  // renders.
  const [exp] = useState(() => savedExpOf(req))
  const { title, subTitle, work_save_recommend } = useRoute(route)
  // Whatever is not 'work' is treated as education, a missing type included.
  const isEdu = exp.expType !== 'work'
  // One of the three is enough. With work_save_recommend alone, the title is made by foundTitle
  // from the name and the number of people loaded so far.
  const hasHeader = Boolean(title || subTitle || work_save_recommend)

  const people = usePagedList({ fetcher: findPeopleOfExp, filter: exp, follow: followContacts })
  const { realname = '' } = useMyInfo('ExpFriendsPage')
  // Needs the loaded people, so it stands after the list; noteSeen goes on to each card, which
  // reports itself as seen.
  const { tellClose, noteSeen } = useExpFriendsPings({ isEdu, hasHeader, people: people.list })

  // Kept between renders so that the list is not handed a new renderItem each time; a new one
  // comes only with another req or noteSeen.
  const renderPerson = useCallback(
    ({ item, index }: { item: ContactCardData; index: number }) => (
      <PersonCard
        card={item}
        index={index}
        from="exp_friends"
        req={req}
        exposure_key={keyOfContact(item)}
        updateExposureList={noteSeen}
      />
    ),
    [req, noteSeen],
  )
  // The closing is recorded while the page is still there. Only the header design uses this; with
  // the greeting, closeFunc is undefined and the bar keeps its own way back.
  const closeHeader = useTapOnce(() => {
    tellClose()
    close()
  })
  // Opens the form of the same kind as the saved experience.
  const openWorkOrEduAddPage = useTapOnce(() => (isEdu ? openEditEduExp() : openEditWorkExp()))
  // The button to add another waits for an answer, even an empty one. During the first load or
  // after a failure it is not drawn.
  const isFinished = people.status === 'success' || people.status === 'empty'
  return (
    <Frame>
      <PagedFlatList
        pages={people}
        keyExtractor={keyOfContact}
        renderItem={renderPerson}
        emptyText={isEdu ? '还没有找到你的同学' : '还没有找到你的同事'}
        scrollEventThrottle={16}
        // Twice as fast as the page: its greeting must not shine through the bar's own title.
        onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(2 * nativeEvent.contentOffset.y)}
        ListHeaderComponent={
          hasHeader ? (
            <ExpFriendsHeader
              text={title || foundTitle(realname, people.list.length)}
              subTitle={subTitle || '添加好友，在职场保持联络吧'}
            />
          ) : (
            <ExpFriendsTip realname={realname} isEdu={isEdu} />
          )
        }
      />
      <Bar>
        <FadingTitleBar
          ref={bar}
          title={`推荐${isEdu ? '校友' : '同事'}`}
          fullMode
          useSetNativeProps
          transparentStatusBarBg
          leftIcon={hasHeader ? DefaultIcons.close : DefaultIcons.back}
          closeFunc={hasHeader ? closeHeader : undefined}
        />
      </Bar>
      {isFinished ? (
        <AddAnother activeOpacity={0.7} onPress={openWorkOrEduAddPage}>
          <IconPicture kind="plus" size={16} color={tokens['common-blue']} />
          <AddText>{isEdu ? '再添加一段教育经历' : '再添加一段工作经历'}</AddText>
        </AddAnother>
      ) : null}
    </Frame>
  )
}
