/*
 * Shows the introduction of a company, a few facts about it and its certificates. The facts come
 * from the company card and the rest from a separately loaded record, so the facts stand there
 * even while that record loads or has failed. The text is folded to four lines, and unfolding it
 * opens a modal with the whole text and its picture.
 */
import { useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { FoldableText } from '@/components/text/FoldableText'
import type { RecordStatus } from '@/core/list/useRecord'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { CompanyCertificates } from '@/page/company/home/intro/CompanyCertificates'
import { CompanyIntroModal } from '@/page/company/home/intro/CompanyIntroModal'
import type { CompanyDetails } from '@/page/company/home/intro/companyIntroRequests'
import { IntroCardParts } from '@/page/company/home/intro/IntroCardParts'
import { IntroSection } from '@/page/company/home/intro/IntroSection'

interface Props {
  cinfo: CompanyCardRecord
  details: RecordStatus<CompanyDetails>
}

const { CompanyIntro, IntroTitle, IntroDetail, HistoryLine } = IntroCardParts
const { Words } = makeParts(tokens => ({
  Words: part(FoldableText, { fontSize: 15, lineHeight: 24, color: tokens['common-primary'] }),
}))

/** What a company says of itself. */
export function CompanyAbout({ cinfo, details: { data = {}, status, errorMsg, retry } }: Props) {
  const [introVisible, setIntroVisible] = useState(false)
  // Without an intro the loader takes its place. A successful reply with no text is turned into
  // the status empty and reads 还没有介绍; other statuses pass unchanged, and an error can be retried.
  const { intro, intro_img, certificaties } = data
  // Facts without a value are dropped: a card with only industry and people gives two rows. The
  // dividing line is drawn only between an intro and at least one fact.
  const facts = [
    { title: '公司全称', detail: cinfo.stdname },
    { title: '所属行业', detail: cinfo.industry },
    { title: '融资阶段', detail: cinfo.stage },
    { title: '人员规模', detail: cinfo.people },
  ].filter(({ detail }) => detail)
  return (
    <IntroSection title="公司介绍">
      {intro ? (
        <Words numberOfLines={4} onPressFoldToken={() => setIntroVisible(true)}>
          {intro}
        </Words>
      ) : (
        <BlockLoader
          status={status === 'success' ? 'empty' : status}
          loaderErrorTitle={errorMsg}
          emptyText="还没有介绍"
          onErrorClick={retry}
        />
      )}
      {intro && facts.length > 0 ? <HistoryLine /> : null}
      {facts.map(({ title, detail }) => (
        <CompanyIntro key={title}>
          <IntroTitle>{title}</IntroTitle>
          <IntroDetail>{detail}</IntroDetail>
        </CompanyIntro>
      ))}
      <CompanyCertificates certificaties={certificaties} />
      <CompanyIntroModal
        introVisible={introVisible}
        handleIntroCloseModal={() => setIntroVisible(false)}
        intro={intro}
        intro_img={intro_img}
      />
    </IntroSection>
  )
}
