/*
 * Shows the grain balance, the products, the sums and a paged ledger, all in one list whose header
 * holds everything above the records. Balance and products come from the wallet hook, while the
 * ledger and the sums are read here by themselves, so that each can load or fail apart. A tap on a
 * product only opens the dialog; its OK button starts the exchange. After one that succeeded, the
 * hook reads the balance again and its callback reads the other two.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { AmountRow } from '@/page/growth/AmountRow'
import { GrainProducts } from '@/page/growth/grain/GrainProducts'
import {
  fetchLedgerList,
  fetchSummary,
  type GrainEntry,
  type GrainProduct,
  grainSums,
} from '@/page/growth/grain/grainApi'
import { useGrainWallet } from '@/page/growth/grain/useGrainWallet'

const { Balance, Label, Count, Ledger, Heading, Sums } = makeParts(tokens => ({
  Balance: view({ alignItems: 'center', paddingTop: 24, paddingBottom: 8 }),
  Label: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Count: text({ fontSize: 40, lineHeight: 52, fontWeight: '600', color: tokens['common-primary'] }),
  Ledger: view({ gap: 12, padding: 16, paddingBottom: 8, backgroundColor: tokens['bg-card'] }),
  Heading: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Sums: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** The server's own words stand here alone. */
const categories = [
  { value: '', label: '全部' },
  { value: 'income', label: '获得' },
  { value: 'expense', label: '使用' },
]

const keyOf = ({ id }: GrainEntry) => String(id)
const renderEntry = ({ item }: { item: GrainEntry }) => <AmountRow {...item} />

/** The member's grains, what they are good for, and where they came from. */
export default function GrainWalletPage() {
  const [category, choose] = useState('')
  // The category is part of the filter, so the list asks by the chip that is chosen. The empty
  // string stands for no choice between income and expense.
  const ledger = usePagedList({ fetcher: fetchLedgerList, filter: { category } })
  const summary = useRecord({ fetcher: fetchSummary })
  // The summary arrives as the server sent it and is given its shape only here. Where that yields
  // nothing, the empty object leaves both sums undefined and their line is not drawn.
  const { income, expense } = grainSums(summary.data) ?? {}
  // Runs after a successful exchange only. The balance is not in here because the hook reads it
  // again itself, whatever the answer was.
  const { home, isSending, exchange } = useGrainWallet(() => {
    void ledger.refresh()
    void summary.retry()
  })
  // Kept apart from the flag below: closing the dialog clears only the flag, so the text goes on
  // naming the product and its price while the dialog disappears.
  const [wanted, want] = useState<GrainProduct>()
  const [isAsking, setAsking] = useState(false)

  return (
    <Page pageTitle="栖粒钱包">
      <PagedFlatList
        pages={ledger}
        keyExtractor={keyOf}
        renderItem={renderEntry}
        emptyText="还没有栖粒记录"
        ListHeaderComponent={
          <>
            <RecordLoader record={home} wrapperStyle={asHigh}>
              {({ kel_particle, products }) => (
                <>
                  <Balance>
                    <Label>栖粒余额</Label>
                    <Count>{kel_particle}</Count>
                  </Balance>
                  <GrainProducts
                    products={products}
                    balance={kel_particle}
                    isSending={isSending}
                    onExchange={product => {
                      // Set together with the flag, so the dialog opens with this product and not
                      // the one asked about before.
                      want(product)
                      setAsking(true)
                    }}
                  />
                </>
              )}
            </RecordLoader>
            <Ledger>
              <Heading accessibilityRole="header">明细</Heading>
              {income === undefined || expense === undefined ? null : (
                <Sums>{`累计获得 ${income}，使用 ${expense}`}</Sums>
              )}
              <ChoiceChips isSingle size="s" options={categories} chosen={[category]} onToggle={choose} />
            </Ledger>
          </>
        }
      />
      <ConfirmDialog
        visible={isAsking}
        title="确认兑换"
        contentText={`用 ${wanted?.price ?? 0} 栖粒兑换「${wanted?.title ?? ''}」？`}
        okText="兑换"
        onOk={() => {
          setAsking(false)
          // The product is still set after the dialog was told to close, so a second quick tap
          // gets here as well. The tap guard around exchange in useGrainWallet lets one through.
          if (wanted) void exchange(wanted)
        }}
        onRequestClose={() => setAsking(false)}
      />
    </Page>
  )
}

// As high as the products will be.
const asHigh = { minHeight: 280 }
