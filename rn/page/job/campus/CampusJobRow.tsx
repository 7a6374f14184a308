import { uniq } from 'es-toolkit'
import { Avatar } from '@/components/avatar/Avatar'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { CampusJob } from '@/page/job/campus/campusRecords'

interface Props {
  job: CampusJob
  onOpen: () => void
  onSave: () => void
}

const { Card, Top, Lines, Title, Salary, Facts, Fact, Bottom, Company, Published, Save, Star } = makeParts(tokens => ({
  Card: touchable({
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Top: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Salary: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Facts: view({ flexDirection: 'row', gap: 6, marginTop: 10 }),
  Fact: text({
    flexShrink: 1,
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 20,
    color: tokens['common-secondary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Bottom: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 10 }),
  Company: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Published: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Save: touchable({}),
  Star: image({ width: 20, height: 20 }),
}))

/** A star, full once the job is saved. */
export function SaveStar({ job, onSave }: Pick<Props, 'job' | 'onSave'>) {
  const { tokens } = useTheme()
  const isSaved = Boolean(job.is_saved)
  return (
    <Save accessibilityLabel={isSaved ? '取消收藏' : '收藏'} hitSlop={12} onPress={useDeliberateTap(isSaved, onSave)}>
      <Star
        source={isSaved ? DefaultIcons.collected : DefaultIcons.collect}
        tintColor={tokens[isSaved ? 'common-blue' : 'common-tertiary']}
      />
    </Save>
  )
}

/** A job for graduates. */
export const CampusJobRow = ({ job, onOpen, onSave }: Props) => (
  <Card accessibilityRole="none" activeOpacity={0.8} onPress={onOpen}>
    <Top>
      <Avatar uri={job.company_logo} size={40} shape="square" resizeMode="contain" />
      <Lines>
        <Title numberOfLines={1}>{job.title}</Title>
        <Company numberOfLines={1}>{[job.company_name, job.industry].filter(Boolean).join('·')}</Company>
      </Lines>
      <Salary>{job.salary_text || '薪资面议'}</Salary>
    </Top>
    <Facts>
      {uniq([job.city, job.degree, job.graduate_text])
        .filter(Boolean)
        .map(fact => (
          <Fact key={fact} numberOfLines={1}>
            {fact}
          </Fact>
        ))}
    </Facts>
    <Bottom>
      <Published>{job.publish_text}</Published>
      <SaveStar job={job} onSave={onSave} />
    </Bottom>
  </Card>
)
