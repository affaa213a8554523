/*
 * Supplies the German wording shown while a job is added, copied, saved, closed or deleted, and
 * for how much of it is on the device.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Partial means the type check won't report a key left out here. Six entries, from
 * csJobSynchMessage to DeletingJob, also stand in shell.ts with the same words, so change both
 * together.
 */
export const progress: Partial<Texts['progress']> = {
  csFullyDownloaded: 'Der Auftrag „{0}“ ist vollständig auf diesem Gerät.',
  csPartlyDownloaded: 'Der Auftrag „{0}“ ist nur zum Teil auf diesem Gerät.',
  csJobSynchMessage: 'Auftrag wird in der Cloud gespeichert ...',
  csJobSynchSpinner: 'Wird gespeichert ...',
  csJobTitleCloseSpn: 'Auftrag wird geschlossen',
  AddingJob: 'Auftrag wird angelegt ...',
  CopyingJob: 'Auftrag wird kopiert ...',
  DeletingJob: 'Auftrag wird gelöscht ...',
}
