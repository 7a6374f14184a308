/*
 * Shows fixed words that send the member to a computer, with the address taken from the configured
 * node.
 */
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'

const { Frame, Content, Heading, Words } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Content: view({ marginTop: 20, marginHorizontal: 16 }),
  Heading: text({ fontSize: 15, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 13, lineHeight: 20, fontWeight: '500', color: tokens['common-tertiary'] }),
}))

/**
 * Cuts the scheme and one closing slash, leaving the host followed by `/tousu`. The `g` flag is
 * needed for both ends to go in one call. Worked out once, when the module loads.
 */
const address = `${AppConfig.node.replace(/^https?:\/\/|\/$/g, '')}/tousu`

/** Where infringement is reported: on the web site alone. */
const InfringementComplaintPage = () => (
  <Frame>
    <TitleBar title="投诉" />
    <Content>
      <Heading>侵权投诉（侵犯名誉、知识产权等）</Heading>
      <Words>个人/企业等被诽谤侮辱、人身权或知识产权等被侵犯</Words>
      <Words>{`请在电脑上打开 ${address} 进行侵权投诉`}</Words>
    </Content>
  </Frame>
)

export default InfringementComplaintPage
