import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'Uw account is nog niet actief. Open de link in de e-mail die wij u hebben gestuurd en meld u daarna opnieuw aan.',
  JobsOfAnotherUser:
    'U bent offline en de opdrachten op dit apparaat zijn van {0}. U hebt een verbinding nodig om u als een andere gebruiker aan te melden.',
  JobsNotChangedYet:
    'De verbinding werd verbroken voordat uw opdrachten waren ontvangen. Daarom staan op dit apparaat nog de opdrachten van de vorige gebruiker. Meld u opnieuw aan wanneer u online bent.',
  UnsentWorkOfLastUser:
    'Op dit apparaat staan wijzigingen van {0} die nog niet naar de cloud zijn verzonden. Meld u aan als {0} om ze te verzenden. Als u doorgaat, gaan ze verloren.',
  UnsentWorkKeep: 'De wijzigingen bewaren',
  UnsentWorkLose: 'Zonder de wijzigingen doorgaan',
  LogoutKeepsJobs:
    'Opdrachten die u op dit apparaat hebt geopend, blijven hier staan en u kunt ze ook zonder verbinding openen.',
  LogoutKeepsLastJob:
    'De opdracht die u het laatst hebt geopend, blijft op dit apparaat staan en u kunt die ook zonder verbinding openen.',
  LogoutClearsDevice: 'Alle Orvanta-gegevens van dit apparaat verwijderen',
  LogoutOffline: 'U bent offline. Om u weer aan te melden hebt u een verbinding nodig.',
  LogoutUnsent:
    'Sommige wijzigingen op dit apparaat hebben de cloud niet bereikt. Om ze te verzenden meldt u zich hier weer aan voordat iemand anders dat doet.',
  LogoutOnly: 'Alleen afmelden',
  LogoutAndClear: 'Gegevens verwijderen en afmelden',
  DatabaseNotOpen:
    'De gegevens op dit apparaat kunnen niet worden geopend. Meld u eerst af en weer aan. Als dat niet helpt, verwijder dan de gegevens van het apparaat: uw opdrachten komen daarna terug uit de cloud.',
  DatabaseLosesUnsent: 'Wijzigingen die niet naar de cloud zijn verzonden, gaan voorgoed verloren.',
  DatabaseDeleteAnyway: 'Toch verwijderen',
  PageNotFound: 'Deze pagina bestaat niet',
  PageNotFoundHint: 'Het adres is misschien verouderd of verkeerd getypt. Meld u aan om naar uw opdrachten te gaan.',
}
