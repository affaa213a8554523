/*
 * Holds the French wording for installation editing: progress notes, delete labels, list-wide
 * choices and the refusal shown when a board cannot change its upstream board. It has no logic;
 * numbered slots such as {0} stay in the strings for the caller to fill.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * The two upstream-board refusals differ only in number: {0} is the board in both, while {1} is
 * one circuit in the singular text and several in the plural one. Both give the way out, which is
 * to pick the empty entry as RCD first, so keep them in step.
 */
export const installation: Texts['installation'] = {
  Adding: 'Ajout en cours...',
  AddingCircuit: 'Ajout du circuit {0}',
  AddingSupply: "Ajout de l'alimentation {0}",
  CircuitTemplateLinks: 'Liens du modèle de circuit',
  CircuitUsesRCDAhead:
    "Vous ne pouvez pas changer le tableau amont de {0}, car le circuit {1} a un DDR situé sur le circuit d'alimentation actuel. Choisissez d'abord l'entrée vide comme DDR de ce circuit.",
  CircuitsUseRCDsAhead:
    "Vous ne pouvez pas changer le tableau amont de {0}, car les circuits {1} ont des DDR situés sur le circuit d'alimentation actuel. Choisissez d'abord l'entrée vide comme DDR de ces circuits.",
  Checking: 'Vérification...',
  Deleting: 'Suppression...',
  ExportChart: 'Exporter {0}',
  NothingWasChanged: "Cette opération n'a pas été possible et rien n'a été modifié. Veuillez réessayer.",
  SetDefaults: 'Définir les valeurs par défaut',
  DeleteThisBoard: 'Supprimer ce tableau',
  DeleteThisCircuit: 'Supprimer ce circuit',
  DeleteThisString: 'Supprimer cette chaîne',
  DeleteThisRCD: 'Supprimer ce DDR',
  OpenTheRCD: 'Ouvrir le DDR',
  AllKindsOfUnit: "Tous les types d'unité",
  AllAreas: 'Toutes les zones',
}
