/*
 * Stands in for the list when no position was found, and leads on to the form where one can be
 * filled in by hand; both the showing and the tap are reported.
 */
import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import emptyPage from '@/resource/kit/state/emptyPage.png'

interface Props {
  context: PageContextValue
}

const { Column, Picture, Words } = makeParts(tokens => ({
  Column: view({ alignItems: 'center', paddingTop: 60, paddingHorizontal: 32 }),
  Picture: image({ width: 160, height: 160 }),
  Words: text({
    marginTop: 4,
    marginBottom: 24,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
}))

/** Nothing was found: a position can be filled in all the same. */
export function IntelligentPositionEmpty({ context }: Props) {
  // The empty dependency list reports once per mount, not on each render. An effect may return
  // nothing but a cleanup function, so void discards whatever ping returns.
  useEffect(() => void ping('intelligence_issue_job_empty_page'), [])
  const publish = () => {
    ping('intelligence_issue_job_empty_go_publish_click')
    openPublishJobForm(context, 'publish_v2')
  }
  return (
    <Column>
      <Picture source={emptyPage} />
      <Words>暂无可同步职位，可继续手动发布职位</Words>
      <Button type="button_m_fixed_blue_round" pressThrottle={500} onClick={publish}>
        去发布职位
      </Button>
    </Column>
  )
}
