/*
 * Draws the companies found for a search word, a page at a time. usePagedList runs
 * fetchLeadCompanies with the word as its filter, PagedFlatList shows what has come, and a tap on
 * a card opens that company. The word is used twice: as the query, and in the cards, where it
 * marks the matching part of the name.
 */
import { useCallback } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { usePagedList } from '@/core/list/usePagedList'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { useTapOnce } from '@/core/util/useTapOnce'
import { getInfoString, getTags, type LeadCompany } from '@/page/network/sale/LeadCompany'
import { fetchLeadCompanies } from '@/page/network/sale/search/leadLists'

const { Card, Lines, Name, Info } = makeParts(tokens => ({
  Card: touchable({ flexDirection: 'row', gap: 12, padding: 16, backgroundColor: tokens['bg-card'] }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: part(KeywordHighlightText, { fontSize: 16, fontWeight: '600', lineHeight: 22 }),
  Info: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

interface CardProps {
  company: LeadCompany
  word?: string
}

function LeadCompanyCard({ company, word }: CardProps) {
  // Without a webcid the id stands in as a string, so id 42 opens company '42'. The default
  // replaces undefined alone: a null webcid would be passed on as it is.
  const { id, webcid = String(id), name, clogo } = company
  const info = getInfoString(company)
  // useTapOnce is called here while the card renders, so an early return placed above would break
  // the order of hooks.
  return (
    <Card onPress={useTapOnce(() => openCompany({ webcid, from: 'sale_lead_search' }))}>
      <Avatar uri={clogo} size={44} shape="square" border resizeMode="contain" />
      <Lines>
        <Name text={name} keywords={word} numberOfLines={1} />
        {info ? <Info numberOfLines={1}>{info}</Info> : null}
        <GreyTags small words={getTags(company)} />
      </Lines>
    </Card>
  )
}

const keyOf = ({ id }: LeadCompany) => String(id)

/** Companies to which something might be sold. */
export function LeadCompanyList({ word }: { word: string; tabLabel?: string }) {
  const pages = usePagedList({ fetcher: fetchLeadCompanies, filter: word })
  // The function stays the same until the word changes. Then it must be a new one, or rows already
  // drawn would keep the marks of the earlier word.
  const renderCompany = useCallback(
    ({ item }: { item: LeadCompany }) => <LeadCompanyCard company={item} word={word} />,
    [word],
  )
  return (
    <PagedFlatList
      pages={pages}
      keyExtractor={keyOf}
      renderItem={renderCompany}
      emptyText="没有找到相关企业"
      footerText="没有更多企业了"
    />
  )
}
