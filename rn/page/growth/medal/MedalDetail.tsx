/*
 * Loads the medal that the route names and shows it in the dark theme on a stage with two beams of
 * light. Two listeners on the same broadcast share the news between them: follow writes a change
 * of this medal into the loaded record, while a change of another one makes the page load again.
 * The page has a title bar of its own only until the data is there, because MedalView brings one
 * that goes with the scrolling.
 */
import { useEffect } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import type { Follow } from '@/core/list/Follow'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { isSameId } from '@/core/util/isSameId'
import { LeftLight, RightLight } from '@/page/growth/medal/lightBeams'
import { MedalStatusBroadcast } from '@/page/growth/medal/MedalStatusBroadcast'
import { MedalView } from '@/page/growth/medal/MedalView'
import { getMedalInfoApi, type MedalInfo } from '@/page/growth/medal/medalApi'
import { DEVICE_WIDTH, night } from '@/page/growth/medal/medalSizes'
import { useBeams } from '@/page/growth/medal/useBeams'
import stage from '@/resource/growth/medal/stage.png'

const route = record({ medal_id: text, hide_medal_group_entrance: flag })

const dark = { backgroundColor: night }
const clear = { backgroundColor: 'transparent' }

const { Stage, Ground } = makeParts(() => ({
  // A beam reaches beyond the screen.
  Stage: view({ position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' }),
  Ground: image({ width: DEVICE_WIDTH, height: DEVICE_WIDTH }),
}))

/**
 * Returns the remove function of the listener, which ends the following.
 */
const follow: Follow<MedalInfo> = change =>
  MedalStatusBroadcast.addStatusChangeListener(now =>
    change(infos => {
      for (const { medal } of infos) {
        // Assigning onto the loaded object keeps its identity, so whoever holds this medal sees
        // the change. News that carries only medal_id and status leaves the name and the pictures
        // as they were.
        if (isSameId(medal.medal_id, now?.medal_id)) changeRecord(medal, () => Object.assign(medal, now))
      }
    }),
  ).remove

/** One medal, over the page that it was tapped on. */
export default function MedalDetail() {
  const page = usePageContext()
  const { medal_id = '', hide_medal_group_entrance } = useRoute(route)
  const info = useRecord({ fetcher: getMedalInfoApi, filter: medal_id, follow })
  // Taken out of info so that the effect below depends on this function and not on the whole
  // record.
  const { retry } = info
  // Whoever puts on another medal takes this one off.
  useEffect(
    () =>
      MedalStatusBroadcast.addStatusChangeListener(now => {
        if (!isSameId(medal_id, now?.medal_id)) void retry()
      }).remove,
    [medal_id, retry],
  )
  // Stands before the early return for errors, since hooks must run in the same order at every
  // render.
  const beams = useBeams()
  if (info.status === 'error') {
    return <Page pageTitle="徽章" loaderStatus="error" loaderErrorTitle={info.errorMsg} onErrorClick={retry} />
  }
  return (
    <ThemeContext value={themes.dark}>
      <Page wrapperStyle={dark} showTitleBar={false}>
        <Stage>
          <Ground source={stage} />
          <LeftLight style={beams.left} />
          <RightLight style={beams.right} />
        </Stage>
        {info.data ? null : <TitleBar dark style={clear} />}
        <RecordLoader record={info}>
          {data => (
            <MedalView
              {...data}
              onOpenWall={
                hide_medal_group_entrance ? undefined : () => openSchemaThrottle(page, screenRoute('MedalWallPage'))
              }
            />
          )}
        </RecordLoader>
      </Page>
    </ThemeContext>
  )
}
