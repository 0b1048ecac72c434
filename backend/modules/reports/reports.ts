import type { ReportReasonType } from '@/graphql/generated/schema';
import { type World, worldState } from '../../world';

export interface Report {
  reporterId: number;
  /** Items and ads are told apart by their ids. */
  kind: ReportReasonType | 'COMMUNITY_POST';
  subjectId: string;
  reasonId: string;
  note: string;
  /** Milliseconds. */
  sent: number;
}

/** Repeated reports within this time are one, sent again because the answer got lost. */
const REPEATED_WITHIN = 2 * 60_000;

class Reports {
  private readonly sent: Report[] = [];

  constructor(private readonly world: World) {}

  all(): readonly Report[] {
    return this.sent;
  }

  add(report: Omit<Report, 'sent'>) {
    const sent = this.world.clock.now();
    const isRepeated = this.sent.some(
      (known) =>
        known.reporterId === report.reporterId &&
        known.subjectId === report.subjectId &&
        known.reasonId === report.reasonId &&
        sent - known.sent < REPEATED_WITHIN,
    );
    if (isRepeated) return;
    this.sent.push({ ...report, sent });
    this.world.outbox.send({
      to: 'safety@lindora.test',
      subject: `Report of ${report.kind.toLowerCase()} ${report.subjectId}`,
      text: [report.reasonId, report.note].filter(Boolean).join(': '),
    });
  }
}

export const reports = worldState((world) => new Reports(world), 'reports');
