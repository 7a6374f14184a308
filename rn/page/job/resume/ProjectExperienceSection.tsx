/*
 * Draws the projects of a resume under one heading, or nothing at all. The hidden ones are
 * filtered out first, and what is left decides whether the heading appears.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { ResumeProject } from '@/page/job/resume/resumeData'

/**
 * Section wraps the whole and also each project in it, so a style added to it would show at both
 * levels.
 */
const { Section, Title, Projects, Name, Period, Role, Words } = makeParts(tokens => ({
  Section: view({}),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Projects: view({ gap: 32, marginTop: 12 }),
  Name: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Period: text({ marginTop: 2, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Role: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * A project without a status is shown, since undefined is not equal to 2.
 */
const hidden = 2

/** The projects of a resume, as a part of it. */
export function ProjectExperienceSection({ projects = [] }: { projects?: readonly ResumeProject[] }) {
  const shown = projects.filter(({ status }) => status !== hidden)
  // Tested after the filter, so a resume with hidden projects alone leaves no bare heading.
  if (shown.length === 0) return null
  // An empty end means that the project still runs: '2024-3' and '' give '2024-3 - 至今'. That takes
  // || there, as ?? would let the empty text through.
  return (
    <Section>
      <Title accessibilityRole="header">项目经历</Title>
      <Projects>
        {shown.map(({ project_name, start_date, end_date, project_role, description }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may be alike, and nothing moves
          <Section key={index}>
            <Name>{project_name}</Name>
            <Period>{`${start_date ?? ''} - ${end_date || '至今'}`}</Period>
            {project_role ? <Role>{project_role}</Role> : null}
            {description ? <Words>{description}</Words> : null}
          </Section>
        ))}
      </Projects>
    </Section>
  )
}
