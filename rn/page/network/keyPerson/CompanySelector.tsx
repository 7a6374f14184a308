/*
 * Shows the companies as a row of chips that scrolls sideways, with the chosen one marked. The
 * choice is held by the parent: a tap hands the id to onChoose, and the mark moves when the new
 * cid comes back as a prop. Reaching the end of the row asks the parent for more companies.
 */
import { useCallback } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable } from '@/components/parts/Part'
import type { KPCompany } from '@/page/network/keyPerson/companyKpApi'

interface Props {
  companies: readonly KPCompany[]
  cid?: KPCompany['cid']
  onChoose: (cid: KPCompany['cid']) => void
  onEndReached: () => void
}

/**
 * Both states have a border of the same width, at first in the colour of the background, so a chip
 * keeps its size when it is chosen.
 */
const { Company, Logo, Name } = makeParts(tokens => ({
  Company: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: 40,
      marginRight: 8,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: tokens['bg-card'],
      backgroundColor: tokens['bg-card'],
    },
    { chosen: { borderColor: tokens['common-blue'], backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Logo: netImage({ width: 24, height: 24, borderRadius: 4 }),
  Name: text(
    { maxWidth: 160, fontSize: 14, color: tokens['common-primary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
}))

/**
 * The 4 on the right adds up with the margin of 8 after the last chip to 12, the same as on the
 * left.
 */
const row = { paddingVertical: 12, paddingLeft: 12, paddingRight: 4 }

/** The companies whose key persons the member may see. */
export function CompanySelector({ companies, cid, onChoose, onEndReached }: Props) {
  // A choice leaves the companies array as it is; the new function that comes with another cid is
  // what makes the rows draw again.
  const renderCompany = useCallback(
    ({ item: { cid: id, name, logo } }: { item: KPCompany }) => {
      // A strict comparison: 7 and "7" would not match, so the parent should pass an id as the
      // list has it.
      const chosen = id === cid
      return (
        <Company accessibilityRole="tab" aria-selected={chosen} chosen={chosen} onPress={() => onChoose(id)}>
          {logo ? <Logo source={{ uri: logo }} /> : null}
          <Name chosen={chosen} numberOfLines={1}>
            {name}
          </Name>
        </Company>
      )
    },
    [cid, onChoose],
  )
  return (
    <KTFlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      data={companies}
      keyExtractor={keyOf}
      renderItem={renderCompany}
      contentContainerStyle={row}
      onEndReached={onEndReached}
    />
  )
}

const keyOf = ({ cid }: KPCompany) => String(cid)
