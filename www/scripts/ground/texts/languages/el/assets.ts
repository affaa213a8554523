import type { Texts } from '../../dictionary.ts'

export const assets: Texts['assets'] = {
  AssetIsArchived: 'αρχειοθετημένος',
  AssetIsDeleted: 'διαγραμμένος',
  AssetIsInTheJob: 'Αυτός ο εξοπλισμός υπάρχει ήδη στην εργασία.',
  ChooseTheAssetFirst: 'Επιλέξτε τον εξοπλισμό που θέλετε να προσθέσετε στην εργασία.',
  RemoveAssetFromJob: 'Θέλετε να αφαιρεθεί το «{0}» από αυτή την εργασία; Παραμένει στη λίστα εξοπλισμού σας.',
  FirstAssetsShown: 'Εμφανίζονται {0} εγγραφές του εξοπλισμού σας. Με την αναζήτηση βρίσκετε τις υπόλοιπες.',
  OtherKindOfAsset: 'Άλλος τύπος',
  NewSiteOfAsset: 'Νέα τοποθεσία',
  NewAreaOfAsset: 'Νέα περιοχή',
  NewPositionOfAsset: 'Νέα θέση',
  SearchByNumber: 'Αριθμός',
  SearchByNumberOrName: 'Αριθμός ή όνομα',
  SearchByNameOrDescription: 'Όνομα ή περιγραφή',
}
