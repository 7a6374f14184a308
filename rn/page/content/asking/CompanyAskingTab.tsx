import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

export interface CompanyAskingTabProps {
  webcid?: string
}

const { Coming } = makeParts(tokens => ({
  Coming: text({ paddingVertical: 48, textAlign: 'center', fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The questions about a company. The page around them scrolls. */
export const CompanyAskingTab = (_props: CompanyAskingTabProps) => <Coming>向员工提出的问题与回答</Coming>
