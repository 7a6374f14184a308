import type { PublishTask } from '@/page/content/publish/queue/PublishTask'

/** What a post on a template says: the template's text goes before the member's own. */
export const getTemplateContent = (template: PublishTask['template_data'], own = '') => (template?.text ?? '') + own
