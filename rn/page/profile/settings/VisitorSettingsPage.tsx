/*
 * Lays out the visitor settings: the block of switches on top and below it a card of links that
 * lead to further pages. The links come from one list, so their order there is the order on the
 * screen, with a line drawn before all but the first. The one source name goes into the tracking
 * of the switches and into both targets.
 */
import { Fragment } from 'react'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { VisitorBlock } from '@/page/profile/settings/VisitorBlock'

const from = 'visitor_setting'

/**
 * Built once when the module loads. Titles serve as React keys as well, so two rows must not share
 * one.
 */
const rows = [
  { title: '谁可以看我的资料', target: `${AppConfig.node}user_conf/privacy_profile?from=${from}` },
  { title: '找到我的方式', target: screenRoute('ContactShield', { from }) },
]

const { Content, Card } = makeParts(tokens => ({
  Content: scrollView({ flex: 1, padding: 12 }),
  Card: view({ marginTop: 20, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))

export default function VisitorSettingsPage() {
  const page = usePageContext()
  return (
    <Page pageTitle="访客设置">
      <Content>
        <VisitorBlock from={from} />
        <Card>
          {rows.map(({ title, target }, place) => (
            <Fragment key={title}>
              {place > 0 ? <SwitchItemStyles.Line /> : null}
              <LinkRow title={title} onPress={() => openSchemaThrottle(page, target)} />
            </Fragment>
          ))}
        </Card>
      </Content>
    </Page>
  )
}
