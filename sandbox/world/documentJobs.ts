import { refuse } from '../refusal.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

/** The capture service's view of one member: it knows a job and no name. */
interface DocumentJob {
  hasDocument: boolean;
  hasFace: boolean;
  isSubmitted: boolean;
}

export interface DocumentJobsState {
  documentJobs: Map<string, DocumentJob>;
}

declare module './world.ts' {
  interface World extends DocumentJobsState {}
  interface Gifts {
    /** The name of a job in which both photographs were accepted. */
    documentJob: string;
  }
}

export const domain: Domain<DocumentJobsState> = {
  empty: () => ({ documentJobs: new Map() }),
  give: {
    documentJob: (world, _, jobId) =>
      void world.documentJobs.set(jobId, { hasDocument: true, hasFace: true, isSubmitted: false }),
  },
};

/** The browser build's camera draws what it sees, so that it can be looked at here. A phone's photographs cannot. */
function isSharp(picture: string, subject: 'document' | 'face'): boolean {
  const bytes = Buffer.from(picture, 'base64');
  const text = bytes.toString();
  if (!text.startsWith('<svg')) return bytes.length > 0;
  return text.includes(`<desc>${subject}</desc>`) && !text.includes('feGaussianBlur');
}

/** Looks at a photograph. The first one begins a job. Nothing of the picture is kept. */
export function lookAt(world: DocumentJobsState, jobId: unknown, type: unknown, picture: unknown) {
  const id = world.documentJobs.has(String(jobId)) ? String(jobId) : newId();
  const job = world.documentJobs.get(id) ?? { hasDocument: false, hasFace: false, isSubmitted: false };
  world.documentJobs.set(id, job);
  const isFace = type === 'SELFIE';
  const accepted = isSharp(String(picture ?? ''), isFace ? 'face' : 'document');
  if (isFace) job.hasFace = accepted;
  else job.hasDocument = accepted;
  return { jobId: id, accepted };
}

/** Answers whether the job is submitted for the first time. One with a photograph missing cannot be. */
export function submitJob(world: DocumentJobsState, jobId: unknown): boolean {
  const job = world.documentJobs.get(String(jobId));
  if (!job?.hasDocument || !job.hasFace) throw refuse('ARG-0001');
  const isNew = !job.isSubmitted;
  job.isSubmitted = true;
  return isNew;
}
